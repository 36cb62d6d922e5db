import { exportPlugin } from '../../../core/plugins/registry';
import { BottomTabsMenu } from './BottomTabsMenu';

export default exportPlugin('BottomTabsMenu', BottomTabsMenu, 'menu', 'lumeno-bottom-tabs');
