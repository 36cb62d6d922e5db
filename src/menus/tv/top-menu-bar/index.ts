import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';

const Component = whenDrawn(async () => (await import('./TopMenuBarTV')).TopMenuBarTV);

export default exportPlugin('Top Menu Bar TV', Component, 'menu', 'top_menu_bar_tv');
