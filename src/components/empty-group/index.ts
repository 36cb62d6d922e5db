import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { EmptyGroupComponent } from './EmptyGroupComponent';

export default exportPlugin(
  'emptyGroupComponent',
  VettoUIComponent({
    Component: EmptyGroupComponent,
    options: { skipOnLoadFinished: true, allowsEmptyDataSource: true },
  }),
  'ui_component',
  'empty_group_component',
);
