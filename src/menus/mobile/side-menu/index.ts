import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';

const Component = whenDrawn(async () => (await import('./SideMenu')).SideMenu);

export default exportPlugin('SideMenu', Component, 'menu', 'lumeno_side_menu');
