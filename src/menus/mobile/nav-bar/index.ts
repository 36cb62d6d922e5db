/*
 * Exports NavBar as the 'nav_bar' plugin with the identifier 'lumeno_tessaline_navbar'.
 */
import { exportPlugin } from '../../../core/plugins/registry';
import { NavBar } from './NavBar';

export default exportPlugin('NavBar', NavBar, 'nav_bar', 'lumeno_tessaline_navbar');
