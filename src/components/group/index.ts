import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { Group } from './Group';

export default exportPlugin(
  'Group',
  VettoUIComponent({ Component: Group, options: { skipOnLoadFinished: true, allowsEmptyDataSource: true } }),
  'ui_component',
  'group-lm',
);
