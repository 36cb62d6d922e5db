/*
 * Registers the web page as a UI component whose code is imported when the function given to
 * `whenDrawn` runs.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => {
  const { WebviewComponent } = await import('./WebviewComponent');
  // The component calls `onLoadFinished` itself once the page has loaded. It needs no data source,
  // as the address can come from its rules.
  return VettoUIComponent({
    Component: WebviewComponent,
    options: { skipOnLoadFinished: true, allowsEmptyDataSource: true },
  });
});

export default exportPlugin('WebviewComponent', Component, 'ui_component', 'webview_component', PLAIN_ROW);
