/*
 * Turns a fixed list of screen and icon pairs into numbered menu items when the module loads, and
 * hands them with a border colour and title fonts to withBottomTabs, which builds the layout.
 */
import { fonts } from '../../src/config/look';
import { menuItem } from '../../src/config/navigations';
import { withBottomTabs } from './withBottomTabs';

const TABS = [
  ['Home', 'home'],
  ['Shows', 'play'],
  ['Favourites', 'heart'],
  ['Downloads', 'download'],
  ['Explore', 'settings'],
] as const;

/** A layout with bottom tabs for the app's main screens. */
export const plainTabsLayout = withBottomTabs(
  'tabbed',
  TABS.map(([screen, icon], index) => menuItem('tabbed', screen, icon, index + 1)),
  {
    top_border_color: 'rgba(13, 26, 53, 0.1)',
    title_ios_font_selector: fonts.title,
    title_android_font_selector: fonts.title,
  },
);
