import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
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
);
