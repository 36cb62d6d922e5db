import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';

const Component = whenDrawn(async () => (await import('./NavBar')).NavBar);

export default exportPlugin('NavBar', Component, 'nav_bar', 'lumeno_tessaline_navbar');
