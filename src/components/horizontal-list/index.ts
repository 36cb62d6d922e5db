import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { HorizontalList } from './HorizontalList';

export default exportPlugin(
  'HorizontalList',
  VettoUIComponent(HorizontalList),
  'ui_component',
  'horizontal_list_lm',
);
