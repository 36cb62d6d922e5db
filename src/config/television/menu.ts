/*
 * Builds the top menu for televisions: a logo, the labels of the main screens and four round
 * buttons. Every item starts from `menuItem` and then replaces what differs, so the spread must
 * come first. Positions run through all three parts without a gap.
 */
import type { NavItemRecord, NavigationRecord, Section } from '../../core/types/configuration';
import { family, prefixed } from '../build';
import { type IconName, roundIcon, softIcon } from '../drawings/icons';
import { barLogo } from '../drawings/logo';
import { fonts } from '../look';
import { menuItem, navigation } from '../navigations';
import { night } from './theme';

const OWNER = 'television';
/**
 * First part of the font keys in `letters`. Unlike the cell styles, the menu says `android_tv`.
 */
const SYSTEMS = ['tvos', 'android_tv', 'samsung', 'lg'];

/** The screens in the menu, with their Arabic names. */
const MENU = [
  ['Home', 'الرئيسية'],
  ['Shows', 'البرامج'],
  ['New', 'الجديد'],
  ['Age groups', 'الأعمار'],
  ['Worlds', 'العوالم'],
  ['Explore', 'استكشف'],
] as const;

/**
 * Adds the label in both languages.
 */
const label = (title: string, arabic: string, position: number): NavItemRecord => ({
  ...menuItem(OWNER, title, 'home', position),
  localizations: { en: { localized_label: title }, ar: { localized_label: arabic } },
});

/**
 * Position 0 puts it before the labels, which start at 1. The empty `data` replaces what
 * `menuItem` sets, since no screen is called 'Logo'.
 */
const logo: NavItemRecord = {
  ...menuItem(OWNER, 'Logo', 'home', 0),
  type: 'tv_left_image',
  assets: { icon: barLogo },
  styles: { width: 190, height: 64, margin_right: 40 },
  data: {},
};

/**
 * `place` counts from 1 and follows the labels: with six of them, the search button gets position
 * 7.
 */
const button = (title: string, icon: IconName, selected: IconName, place: number): NavItemRecord => ({
  ...menuItem(OWNER, title, icon, MENU.length + place),
  type: 'tv_right_button',
  assets: {
    icon: softIcon(icon),
    icon_focused: roundIcon(icon),
    icon_selected: softIcon(selected),
    icon_selected_and_focused: roundIcon(selected),
  },
  styles: { width: 56, height: 56, margin_left: 24 },
});
/**
 * Each title must be the name of a screen; 'Grown-ups only' comes from `exploreScreens`.
 */
const buttons = [
  button('Search', 'search', 'search', 1),
  button('Favourites', 'heart', 'heart-filled', 2),
  button('Grown-ups only', 'lock', 'lock', 3),
  button('Account', 'user', 'user', 4),
];

/**
 * Line heights are rounded: 22 gives 30.8, so 31.
 */
const letters = (font: string, size: number): Section =>
  Object.fromEntries(
    SYSTEMS.flatMap((system) => [
      [`${system}_font_family`, font],
      [`${system}_font_size`, size],
      [`${system}_line_height`, Math.round(size * 1.4)],
    ]),
  );

/**
 * The padding of 8 above and below a line of 42 makes a label 58 high, so a radius of 30 rounds
 * its ends fully.
 */
export const topMenu: NavigationRecord = navigation(OWNER, {
  name: 'Top menu',
  navigation_type: 'top_menu_bar_tv',
  category: 'menu',
  assets: {},
  styles: {
    top_menu_padding_top: 48,
    top_menu_padding_bottom: 32,
    menu_items_gutter: 28,
    ...prefixed('menu_items_label', {
      ...letters(fonts.title, 30),
      font_color: night.haze,
      focused_font_color: night.sky,
      selected_font_color: night.sun,
      selected_and_focused_font_color: night.sky,
      focused_text_background_color: night.moon,
      selected_and_focused_text_background_color: night.sun,
      text_border_corner_radius: 30,
      underline_thickness: 0,
      margin_top: 0,
      ...family(['padding_left', 'padding_right'], 26),
      ...family(['padding_top', 'padding_bottom'], 8),
    }),
    ...prefixed('screen_info_top_label', { ...letters(fonts.text, 22), font_color: night.sun }),
    ...prefixed('screen_info_bottom_label', { ...letters(fonts.title, 40), font_color: night.moon }),
  },
  nav_items: [logo, ...MENU.map(([title, arabic], index) => label(title, arabic, index + 1)), ...buttons],
});
