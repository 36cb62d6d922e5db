/*
 * Joins the manifest and the view tree into one cell that fills its container.
 */
import { powerCell } from '../frame/powerCell';
import { manifest } from './manifest';
import { viewTree } from './viewTree';

export const MasterCell = powerCell({
  manifest,
  viewTree,
  states: ['default', 'focused', 'selected', 'focused_selected'],
  containerStyle: { flex: 1 },
});
