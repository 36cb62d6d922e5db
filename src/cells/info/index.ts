/*
 * Exports the header cell as a cell_builder plugin called cell_info_mobile.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { MasterCell } from './MasterCell';

export default exportPlugin('Info Cell mobile', MasterCell, 'cell_builder', 'cell_info_mobile');
