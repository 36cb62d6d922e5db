/*
 * Registers the toggle component under the identifier `lumeno-toggle-plugin-lifecycle` and gives
 * `whenDrawn` a loader, so that `./TogglePlugin` is imported only when that loader runs.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => {
  const { TogglePlugin } = await import('./TogglePlugin');
  return VettoUIComponent({
    Component: TogglePlugin,
    options: { skipOnLoadFinished: true, allowsEmptyDataSource: true },
  });
});

export default exportPlugin(
  'Toggle LifeCycle Plugin',
  Component,
  'ui_component',
  'lumeno-toggle-plugin-lifecycle',
  PLAIN_ROW,
);
