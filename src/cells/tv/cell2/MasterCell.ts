/*
 * Builds the cell with four states, because its manifest holds colours and badge pictures for
 * each.
 */
import { televisionCell } from '../frame/televisionCell';
import { manifest } from './manifest';
import { viewTree } from './viewTree';

export const MasterCell = televisionCell({
  manifest,
  viewTree,
  states: ['default', 'focused', 'selected', 'focused_selected'],
  containerStyle: { justifyContent: 'flex-start' },
});
