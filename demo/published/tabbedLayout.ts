/*
 * Copies the phone's layout under an id of its own and puts one bottom bar in the place of the
 * navigation whose category is 'menu'. The other navigations pass through as they are, and the
 * imported layout is not changed.
 */
import { idOf } from '../../src/config/ids';
import { layout } from '../../src/config/layout';
import { colours, fonts } from '../../src/config/look';
import { menuItem, navigation } from '../../src/config/navigations';
import type { LayoutDocument } from '../../src/core/types/configuration';

/**
 * The order here sets the position: index + 1 makes Home 1 and Explore 5. The const assertion
 * keeps each row a pair with known strings.
 */
const TABS = [
  ['Home', 'home'],
  ['Shows', 'play'],
  ['Favourites', 'heart'],
  ['Downloads', 'download'],
  ['Explore', 'settings'],
] as const;

const bottomTabs = navigation('tabbed', {
  name: 'Bottom tabs',
  navigation_type: 'lumeno-bottom-tabs',
  category: 'menu',
  styles: {
    bar_background_color: colours.card,
    top_border_width: 1,
    top_border_color: 'rgba(13, 26, 53, 0.1)',
    title_ios_font_selector: fonts.title,
    title_android_font_selector: fonts.title,
    title_ios_font_size: 11,
    title_android_font_size: 11,
    title_active_font_color: colours.blue,
    title_default_font_color: colours.softInk,
  },
  assets: {},
  nav_items: TABS.map(([screen, icon], index) => menuItem('tabbed', screen, icon, index + 1)),
});

/** The phone's screens with tabs along the bottom in place of the side menu. */
export const tabbedLayout: LayoutDocument = {
  ...layout,
  id: idOf('layout', 'tabbed'),
  navigations: layout.navigations?.map((own) => (own.category === 'menu' ? bottomTabs : own)),
};
