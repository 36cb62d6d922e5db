import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { WebviewComponent } from './WebviewComponent';

export default exportPlugin(
  'WebviewComponent',
  VettoUIComponent({
    Component: WebviewComponent,
    options: { skipOnLoadFinished: true, allowsEmptyDataSource: true },
  }),
  'ui_component',
  'webview_component',
);
