/*
 * Makes a copy of the phone's layout in which a bar with five tabs replaces the menu navigation.
 * The tabs start from the same helper, and two of them then override parts of its result.
 * Everything is built once, when the module loads.
 */
import { idOf } from '../../src/config/ids';
import { layout } from '../../src/config/layout';
import { colours, fonts } from '../../src/config/look';
import { menuItem, navigation } from '../../src/config/navigations';
import { pageAddress, pictureAddress } from '../../src/config/settings';
import type { LayoutDocument, NavItemRecord } from '../../src/core/types/configuration';

/**
 * Goes to both menuItem and navigation, so the bar and its tabs are made under the same owner.
 */
const OWNER = 'tabs';

/** Without an icon the tab shows the default one. */
const tab = (title: string, icon: string, position: number): NavItemRecord => ({
  ...menuItem(OWNER, title, icon, position),
  assets: icon
    ? {
        icon: pictureAddress(`icons/dark/${icon}.png`),
        icon_selected: pictureAddress(`icons/round/${icon}.png`),
      }
    : {},
});

/**
 * In the last two tabs the overrides stand after the spread, so they win over the values from
 * tab(). They replace whole properties: the data of 'Colouring' is not merged with data from
 * menuItem. Positions are written by hand, so a new tab in the middle means new numbers after it.
 */
const bottomTabs = navigation(OWNER, {
  name: 'Bottom tabs',
  navigation_type: 'lumeno-bottom-tabs',
  category: 'menu',
  styles: {
    bar_background_color: colours.card,
    top_border_width: 1,
    top_border_color: 'rgba(13, 26, 53, 0.12)',
    title_active_font_color: colours.blue,
    title_default_font_color: colours.softInk,
    title_ios_font_selector: fonts.text,
    title_android_font_selector: fonts.text,
    title_ios_font_size: 11,
    title_android_font_size: 11,
    inline_tab_label: true,
    ripple_color: 'rgba(71, 119, 255, 0.2)',
  },
  assets: {},
  nav_items: [
    tab('Home', 'home', 1),
    tab('Shows', 'play', 2),
    tab('Favourites', 'heart', 3),
    { ...tab('Tips', 'info', 4), general: { presentation_type: 'modal' } },
    {
      ...tab('Colouring', '', 5),
      type: 'url-nav-item',
      identifier: 'url-nav-item',
      data: { source: pageAddress('colouring.html'), target: null },
    },
  ],
});

/** The same screens with tabs along the bottom in place of the side menu. */
export const tabsLayout: LayoutDocument = {
  ...layout,
  id: idOf('layout', 'tabs'),
  navigations: layout.navigations?.map((own) => (own.category === 'menu' ? bottomTabs : own)),
};
