/*
 * Builds the power cell from its manifest and element tree, and exports it as cell_1_mobile.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { powerCell } from '../frame/powerCell';
import { manifest } from './manifest';
import { viewTree } from './viewTree';

const MasterCell = powerCell({ manifest, viewTree });

export default exportPlugin('Power Cell 1', MasterCell, 'cell_builder', 'cell_1_mobile');
