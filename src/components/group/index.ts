import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => {
  const { Group } = await import('./Group');
  return VettoUIComponent({
    Component: Group,
    options: { skipOnLoadFinished: true, allowsEmptyDataSource: true },
  });
});

export default exportPlugin('Group', Component, 'ui_component', 'group-lm');
