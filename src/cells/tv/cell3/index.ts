/*
 * Registers the cell as cell_3_tv, with its MasterCell behind a dynamic import.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { whenBuilt } from '../../engine/whenBuilt';

const MasterCell = whenBuilt(async () => (await import('./MasterCell')).MasterCell);

export default exportPlugin('Cell 3 TV', MasterCell, 'cell_builder', 'cell_3_tv');
