import { exportPlugin } from '../../core/plugins/registry';
import { whenBuilt } from '../engine/whenBuilt';

const MasterCell = whenBuilt(async () => (await import('./MasterCell')).MasterCell);

export default exportPlugin('Info Cell mobile', MasterCell, 'cell_builder', 'cell_info_mobile');
