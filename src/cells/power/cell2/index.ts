import { exportPlugin } from '../../../core/plugins/registry';
import { powerCell } from '../frame/powerCell';
import { manifest } from './manifest';
import { viewTree } from './viewTree';

const MasterCell = powerCell({
  manifest,
  viewTree,
  states: ['default', 'focused', 'selected', 'focused_selected'],
  containerStyle: { flex: 1 },
});

export default exportPlugin('Power Cell 2', MasterCell, 'cell_builder', 'cell_2_mobile');
