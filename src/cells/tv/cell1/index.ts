/*
 * Registers the cell as cell_1_tv, with its MasterCell behind a dynamic import handed to
 * cellsWhenDrawn.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { cellsWhenDrawn } from '../../engine/cellsWhenDrawn';

const MasterCell = cellsWhenDrawn(async () => (await import('./MasterCell')).MasterCell);

export default exportPlugin('Cell 1 TV', MasterCell, 'cell_builder', 'cell_1_tv');
