/*
 * Registers the group as a plugin and wraps its television or touch version with the same options.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
import { isTV } from '../../core/utils/platform';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { Group } from './Group';

const options = { skipOnLoadFinished: true, allowsEmptyDataSource: true };
/**
 * `GroupTV` is imported inside the callback, so other platforms do not request it, while `Group`
 * is loaded along with this module.
 */
const Component = isTV()
  ? whenDrawn(async () => VettoUIComponent({ Component: (await import('./GroupTV')).GroupTV, options }))
  : VettoUIComponent({ Component: Group, options });

export default exportPlugin('Group', Component, 'ui_component', 'group-lm', {
  role: 'group',
  asksForPages: false,
  canBeLetGo: true,
});
