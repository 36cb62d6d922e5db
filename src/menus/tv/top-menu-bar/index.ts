/*
 * Exports the television menu as a plugin, with its component behind a dynamic import.
 */
import { whenDrawn } from '../../../core/late/whenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';

const Component = whenDrawn(async () => (await import('./TopMenuBarTV')).TopMenuBarTV);

export default exportPlugin('Top Menu Bar TV', Component, 'menu', 'top_menu_bar_tv');
