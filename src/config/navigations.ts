/*
 * Builds the navigation records that the layouts share: a side menu with one item for each entry
 * of `MENU`, and a nav bar with a search button and a cast button. Items are made first and handed
 * to `navigation`, which adds the id and the empty defaults. Ids are derived from the owner and a
 * name or title, so these strings must be unique within an owner, and changing one changes the id.
 */
import type { NavItemRecord, NavigationRecord } from '../core/types/configuration';
import { barIcon, type IconName, roundIcon } from './drawings/icons';
import { barLogo } from './drawings/logo';
import { idOf, screenId } from './ids';
import { inEveryLanguage } from './languages';
import { colours, fonts } from './look';

/** The items of the side menu, from top to bottom: [screen, icon]. */
const MENU = [
  ['Home', 'home'],
  ['Shows', 'play'],
  ['Age groups', 'star'],
  ['Downloads', 'download'],
  ['Favourites', 'heart'],
  ['Languages', 'music'],
  ['Account', 'user'],
  ['Tips', 'info'],
  ['Search', 'search'],
  ['Explore', 'settings'],
] as const;

/**
 * Part of each id made here, so another text would give every menu, bar and item a new id.
 */
const OWNER = 'Every screen';
/** The menu and the nav bar of every screen. */
export const navigations = (): readonly NavigationRecord[] => [
  sideMenu(
    OWNER,
    MENU.map(([name, icon], index) => menuItem(OWNER, name, icon, index + 1)),
  ),
  navBar(OWNER),
];

/**
 * `name` is taken out of the record because the id is derived from it, and the type makes it
 * required for that reason.
 */
export function navigation(
  owner: string,
  { name, ...record }: Omit<NavigationRecord, 'id' | 'name'> & { name: string },
): NavigationRecord {
  // The record is spread last, so rules or localizations from the caller replace the empty ones.
  return { id: idOf('navigation', `${owner}/${name}`), name, rules: {}, localizations: {}, ...record };
}

/** A menu item that opens a screen. */
export const menuItem = (
  owner: string,
  title: string,
  icon: IconName,
  position: number,
  target = title,
): NavItemRecord => ({
  id: idOf('navigation', `${owner}/item/${title}`),
  title,
  position,
  type: 'label',
  identifier: 'nav_screen',
  assets: { icon: roundIcon(icon), icon_selected: '', icon_focused: '' },
  styles: { state: 'image' },
  general: { presentation_type: 'default' },
  localizations: inEveryLanguage({ localized_label: '' }),
  data: { source: null, type: null, connected: null, target: screenId(target) },
});

/**
 * The colours have the alpha first, so `#00000000` is fully transparent. The text colours repeat
 * the ink and the blue of `colours` as literals, and a change there does not reach them. Sizes are
 * passed as strings.
 */
const sideMenu = (owner: string, nav_items: readonly NavItemRecord[]) =>
  navigation(owner, {
    name: 'Side menu',
    navigation_type: 'lumeno_side_menu',
    category: 'menu',
    default: false,
    styles: {
      side_menu_background_color: '#ffffffff',
      side_menu_right_border_color: '#19363c4a',
      cell_separator_color: '#19363c4a',
      cell_separator_margin: '0',
      cell_background_color: '#ffffffff',
      cell_selected_background_color: '#00000000',
      cell_text_color: '#ff0d1a35',
      cell_selected_text_color: '#ff4777ff',
      ios_cell_font_size: '17',
      android_cell_font_size: '17',
      ios_cell_selected_font_size: '19',
      android_cell_selected_font_size: '19',
      ios_cell_font_family: fonts.title,
      android_cell_font_family: fonts.title,
      ios_cell_selected_font_family: fonts.title,
      android_cell_selected_font_family: fonts.title,
      discard_screen_state: false,
    },
    assets: { side_menu_arrow: '', side_menu_arrow_expandable: '', side_menu_arrow_expanded: '' },
    nav_items,
  });

/**
 * This is the navigation marked as default, unlike the side menu. Its icons come from `barIcon`,
 * which leaves space around the drawing, while the menu's items use coloured discs.
 */
const navBar = (owner: string) =>
  navigation(owner, {
    name: 'Nav bar',
    navigation_type: 'lumeno_tessaline_navbar',
    category: 'nav_bar',
    default: true,
    styles: {
      background_color: '#ffffffff',
      title_color: '#ff4777ff',
      title_size: '17',
      title_size_tablet: '22',
      title_text_transform: 'default',
      ios_font_family: fonts.title,
      android_font_family: fonts.title,
      style: 'center',
      presentation_style: 'title',
      homescreen_show_logo: true,
      background_type: 'Color',
      state: 'on_top',
    },
    assets: {
      app_logo: barLogo,
      back_button: barIcon('back'),
      menu_button: barIcon('menu'),
      close_button: barIcon('close'),
    },
    nav_items: [searchButton(owner), castItem(owner)],
  });

/**
 * Starts from a menu item to reuse its target, the Search screen, and then overrides what differs
 * for a button. The overrides must follow the spread to take effect. The id needs its own path
 * with `button`, because the side menu has a Search item of the same owner and both would
 * otherwise share one id.
 */
function searchButton(owner: string): NavItemRecord {
  // One picture serves all three states, so the button looks the same when it is selected or
  // focused.
  const icon = barIcon('search');
  return {
    ...menuItem(owner, 'Search', 'search', 1),
    id: idOf('navigation', `${owner}/button/Search`),
    type: 'button',
    assets: { icon, icon_selected: icon, icon_focused: icon },
    localizations: {},
  };
}

/**
 * Opens no screen, so its target is null, and it names a plugin instead. Position 2 follows the
 * search button's 1. The introductory text is the same English sentence in each language.
 */
const castItem = (owner: string): NavItemRecord => ({
  id: idOf('navigation', `${owner}/button/Cast`),
  title: 'Cast',
  position: 2,
  type: 'nav_chromecast_lm',
  identifier: 'nav_chromecast_lm',
  assets: {},
  styles: { icon_color: colours.blueAlphaFirst, action_button_flavour: 'flavour_2' },
  general: { plugin_identifier: 'lumeno-chromecast-action' },
  localizations: inEveryLanguage({ introductory_overlay_text: 'Touch to cast videos to your device' }),
  data: { source: null, type: null, connected: null, target: null },
});
