/*
 * Builds the cell without passing states or a container style.
 */
import { televisionCell } from '../frame/televisionCell';
import { manifest } from './manifest';
import { viewTree } from './viewTree';

export const MasterCell = televisionCell({ manifest, viewTree });
