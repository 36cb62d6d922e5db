/*
 * Exports the cell as a plugin and reaches its code through a dynamic import.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { whenBuilt } from '../../engine/whenBuilt';

const MasterCell = whenBuilt(async () => (await import('./MasterCell')).MasterCell);

export default exportPlugin('Power Cell 2', MasterCell, 'cell_builder', 'cell_2_mobile');
