import { exportPlugin } from '../../../core/plugins/registry';
import { whenBuilt } from '../../engine/whenBuilt';

const MasterCell = whenBuilt(async () => (await import('./MasterCell')).MasterCell);

export default exportPlugin('Cell 1 TV', MasterCell, 'cell_builder', 'cell_1_tv');
