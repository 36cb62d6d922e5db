/*
 * Exports the nav bar's cast button as a nav_item plugin.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { CastNavItem } from './CastNavItem';

export default exportPlugin('navChromecastLm', CastNavItem, 'nav_item', 'nav_chromecast_lm');
