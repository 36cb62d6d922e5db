/*
 * Registers the group's header, whose `header` role makes `getFeedSlices` hand it the whole feed
 * instead of a share.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { GroupInfo } from './GroupInfo';

export default exportPlugin('GroupInfo', VettoUIComponent(GroupInfo), 'ui_component', 'group-info-lm', {
  role: 'header',
  asksForPages: false,
  canBeLetGo: true,
});
