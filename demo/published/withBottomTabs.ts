import { omit } from 'es-toolkit';
import { idOf } from '../../src/config/ids';
import { layout } from '../../src/config/layout';
import { colours } from '../../src/config/look';
import { navigation } from '../../src/config/navigations';
import type { LayoutDocument, NavItemRecord, Section } from '../../src/core/types/configuration';

/** Returns the phone's layout with bottom tabs instead of the side menu. */
export function withBottomTabs(
  name: string,
  nav_items: readonly NavItemRecord[],
  styles: Section,
): LayoutDocument {
  const tabs = navigation(name, {
    name: 'Bottom tabs',
    navigation_type: 'lumeno-bottom-tabs',
    category: 'menu',
    styles: {
      bar_background_color: colours.card,
      top_border_width: 1,
      title_active_font_color: colours.blue,
      title_default_font_color: colours.softInk,
      title_ios_font_size: 11,
      title_android_font_size: 11,
      ...styles,
    },
    assets: {},
    nav_items,
  });
  return {
    ...layout,
    id: idOf('layout', name),
    // removes the menu button from the nav bar, because there is no side menu to open
    navigations: layout.navigations?.map((own) =>
      own.category === 'menu' ? tabs : { ...own, assets: omit(own.assets ?? {}, ['menu_button']) },
    ),
  };
}
