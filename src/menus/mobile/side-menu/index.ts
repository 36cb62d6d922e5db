/*
 * Registers the side menu as a menu plugin named lumeno_side_menu.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { SideMenu } from './SideMenu';

export default exportPlugin('SideMenu', SideMenu, 'menu', 'lumeno_side_menu');
