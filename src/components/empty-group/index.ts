/*
 * Registers the component for empty groups as a plugin with the role emptyState. Its code is
 * imported dynamically inside the callback of whenDrawn, so loading this module does not load the
 * component itself.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => {
  const { EmptyGroupComponent } = await import('./EmptyGroupComponent');
  return VettoUIComponent({
    Component: EmptyGroupComponent,
    options: { skipOnLoadFinished: true, allowsEmptyDataSource: true },
  });
});

export default exportPlugin('emptyGroupComponent', Component, 'ui_component', 'empty_group_component', {
  role: 'emptyState',
  asksForPages: false,
  canBeLetGo: false,
});
