import { type IconName, plainIcon, roundIcon } from '../../src/config/drawings/icons';
import { fonts } from '../../src/config/look';
import { menuItem } from '../../src/config/navigations';
import { pageAddress } from '../../src/config/settings';
import type { NavItemRecord } from '../../src/core/types/configuration';
import { withBottomTabs } from './withBottomTabs';

const OWNER = 'tabs';
const INK = '#2b2a3a';

/** A tab without an icon shows the default icon. */
const tab = (title: string, icon: IconName | undefined, position: number): NavItemRecord => ({
  ...menuItem(OWNER, title, icon ?? 'home', position),
  assets: icon ? { icon: plainIcon(icon, INK), icon_selected: roundIcon(icon) } : {},
});

/** A layout with all kinds of bottom tabs: "Tips" opens a modal, "Colouring" a page outside the app. */
export const mixedTabsLayout = withBottomTabs(
  OWNER,
  [
    tab('Home', 'home', 1),
    tab('Shows', 'play', 2),
    tab('Favourites', 'heart', 3),
    { ...tab('Tips', 'info', 4), general: { presentation_type: 'modal' } },
    {
      ...tab('Colouring', undefined, 5),
      type: 'url-nav-item',
      identifier: 'url-nav-item',
      data: { source: pageAddress('colouring.html'), target: null },
    },
  ],
  {
    top_border_color: 'rgba(13, 26, 53, 0.12)',
    title_ios_font_selector: fonts.text,
    title_android_font_selector: fonts.text,
    inline_tab_label: true,
    ripple_color: 'rgba(71, 119, 255, 0.2)',
  },
);
