import { idOf } from '../../src/config/ids';
import { layout } from '../../src/config/layout';
import { colours, fonts } from '../../src/config/look';
import { menuItem, navigation } from '../../src/config/navigations';
import { pageAddress, pictureAddress } from '../../src/config/settings';
import type { LayoutDocument, NavItemRecord, RiverRecord } from '../../src/core/types/configuration';

/** Without an icon the tab shows the default one. */
const tab = (owner: string, title: string, icon: string, position: number): NavItemRecord => ({
  ...menuItem(owner, title, icon, position),
  assets: icon
    ? {
        icon: pictureAddress(`icons/dark/${icon}.png`),
        icon_selected: pictureAddress(`icons/round/${icon}.png`),
      }
    : {},
});

const bottomTabs = (owner: string) =>
  navigation(owner, {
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
      tab(owner, 'Home', 'home', 1),
      tab(owner, 'Shows', 'play', 2),
      tab(owner, 'Favourites', 'heart', 3),
      { ...tab(owner, 'Tips', 'info', 4), general: { presentation_type: 'modal' } },
      {
        ...tab(owner, 'Colouring', '', 5),
        type: 'url-nav-item',
        identifier: 'url-nav-item',
        data: { source: pageAddress('colouring.html'), target: null },
      },
    ],
  });

function withTabs({ name = '', navigations = [] }: RiverRecord) {
  return navigations.map((own) => (own.category === 'menu' ? bottomTabs(name) : own));
}

/** The same screens with tabs along the bottom in place of the side menu. */
export const tabsLayout: LayoutDocument = {
  ...layout,
  id: idOf('layout', 'tabs'),
  screens: layout.screens?.map((screen) => ({ ...screen, navigations: withTabs(screen) })),
};
