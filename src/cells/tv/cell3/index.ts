import { exportPlugin } from '../../../core/plugins/registry';
import { televisionCell } from '../frame/televisionCell';
import { manifest } from './manifest';
import { viewTree } from './viewTree';

const MasterCell = televisionCell({ manifest, viewTree });

export default exportPlugin('Cell 3 TV', MasterCell, 'cell_builder', 'cell_3_tv');
