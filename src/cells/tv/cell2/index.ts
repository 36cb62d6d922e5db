import { exportPlugin } from '../../../core/plugins/registry';
import { televisionCell } from '../frame/televisionCell';
import { manifest } from './manifest';
import { viewTree } from './viewTree';

const MasterCell = televisionCell({
  manifest,
  viewTree,
  states: ['default', 'focused', 'selected', 'focused_selected'],
  containerStyle: { justifyContent: 'flex-start' },
});

export default exportPlugin('Cell 2 TV', MasterCell, 'cell_builder', 'cell_2_tv');
