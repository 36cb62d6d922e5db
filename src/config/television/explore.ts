/*
 * Builds the demonstration screens that the television layout adds to its own. Several of them
 * name a hook and the id of the screen that the hook shows: 'Grown-ups only' leads to 'Parental
 * gate', 'Members only' to 'Log in', 'House rules first' to 'House rules' and 'First visit' to
 * 'Welcome'. These ids are made from the names, so a renamed screen must also be renamed in each
 * `screenId` call that refers to it. The list is built while the module loads, so the constants
 * stand above it.
 */
import type { RiverRecord, Section } from '../../core/types/configuration';
import { family, prefixed, type ScreenOptions, screen } from '../build';
import { group, heading } from '../components';
import { feed, playlist } from '../feeds';
import { screenId } from '../ids';
import { fonts } from '../look';
import { loginPage } from '../screens/guarded';
import { parentalGate } from '../screens/parentalGate';
import { pageAddress } from '../settings';
import { grid, row } from './components';
import { night } from './theme';

/**
 * Passed to `parentalGate` to adapt the shared gate to a television. The three texts get one light
 * colour for the dark background. The corner radius of 48 is half the key width of 96, which makes
 * the keys round, so change both together.
 */
const gateFromTheSofa: Section = {
  background_color: night.sky,
  ...family(
    ['instructions_text_font_color', 'challenge_text_font_color', 'math_answer_text_font_color'],
    night.moon,
  ),
  instructions_text_font_size: 34,
  challenge_text_font_size: 64,
  math_answer_text_font_size: 40,
  keypad_font_size: 40,
  keypad_width: 96,
  keypad_corner_radius: 48,
};

/** The styles of the welcome screen. Its colours have the form #aarrggbb. */
const welcomeStyles: Section = {
  background_color: '#ff141c3a',
  bottom_bar_background_color: '#ff26325c',
  bottom_bar_height: 130,
  is_top_button_hidden: '1',
  is_bar_login_button_hidden: '1',
  ...prefixed('navigation_bar_button', {
    height: 80,
    radius: 40,
    font_size: 32,
    font_color_disabled: '#4dfff6e8',
  }),
};
/**
 * Each pair is used twice: 'Welcome' lists the ids of the titles as `screen_selector_1` and
 * `screen_selector_2`, and the last line of `exploreScreens` creates a screen for each title.
 * Because both come from this list, a new pair needs no other change. The title is also the
 * heading, and it must differ from the names of all other screens, since the id is made from it.
 */
const WELCOME = [
  ['Hello, friend!', playlist('programmes')],
  ['Sing along whenever you like', playlist('songs')],
] as const;

/**
 * Returns only the options, so the caller chooses the screen's name. 'House rules' is opened by a
 * hook and 'Web page' is an ordinary screen, but both keep the navigation bar.
 */
const pageScreen = (page: string): ScreenOptions => ({
  type: 'webview_screen_lm',
  general: { custom_url: pageAddress(page), hide_webview_nav_bar: false },
  styles: { navbar_background_color: night.hill, menu_background_color: night.hill },
});

/**
 * Combines two states, two platforms and four settings into 16 keys, such as
 * `active_ios_font_size`. Only the colour depends on the state; font, size and line height stay
 * equal, so a label keeps its size when its tab becomes active.
 */
const tabLetters = Object.fromEntries(
  ['active', 'default'].flatMap((state) =>
    ['ios', 'android'].flatMap((platform) => [
      [`${state}_${platform}_font_family`, fonts.title],
      [`${state}_${platform}_font_size`, 30],
      [`${state}_${platform}_line_height`, 40],
      [`${state}_${platform}_font_color`, state === 'active' ? night.sun : night.moon],
    ]),
  ),
);
/**
 * Shared by 'Tabs' and 'Tabs below a row', which differ only in the row above the tabs. The
 * indicator has the same colour as the label of the active tab.
 */
const tabs: Section = {
  display_mode: 'dynamic',
  tab_bar_gutter: 24,
  tab_bar_padding_bottom: 16,
  tab_bar_background_color: night.clear,
  tab_bar_elevation: 0,
  tab_cell_indicator_color: night.sun,
  ...prefixed('text_label', tabLetters),
};

/** Screens that demonstrate what the app can do, and the screens of hooks that run before others. */
export const exploreScreens: readonly RiverRecord[] = [
  screen('Explore', { components: [grid(feed('explore-television.json'))] }),
  // shows the same feed in all cells
  screen('Cells', {
    components: [
      row(playlist('latest'), { cell: 'Episode' }),
      row(playlist('latest'), { cell: 'Ticket', styles: { horizontal_list_cell_width: 840 } }),
      row(playlist('latest'), { cell: 'Poster', styles: { horizontal_list_cell_width: 480 } }),
    ],
  }),

  // tests settings that may be published by mistake: empty, zero or negative values
  screen('Left empty', {
    components: [
      row(playlist('programmes'), { styles: { horizontal_list_cell_width: '' } }),
      group(feed('empty.json'), [heading('An empty group'), row({})], {
        rules: { hide_component_if_data_is_empty: false },
      }),
      row(playlist('highlights'), {
        styles: { horizontal_list_cell_width: 0, component_padding_right: 400 },
        rules: { component_cells_selectable: 'false' },
      }),
      grid(playlist('programmes'), { component_columns: -5 }),
    ],
  }),
  screen('Hearts', {
    type: 'favorites',
    components: [grid({})],
    styles: { empty_text_font_color: night.moon },
    localizations: { en: { favorites_empty_text: 'What you give a heart will be here' } },
  }),
  screen('Streams', { components: [row(feed('streams.json'))] }),
  screen('Tabs', { type: 'lumeno-tabs', data: feed('tabs.json'), styles: tabs }),
  screen('Tabs below a row', {
    type: 'lumeno-tabs',
    data: feed('tabs.json'),
    styles: tabs,
    components: [row(playlist('highlights'))],
  }),
  screen('Grown-ups only', {
    hooks: [{ identifier: 'parent-lock-lm', screen_id: screenId('Parental gate'), weight: 1 }],
    components: [group(playlist('latest'), [heading('You know your tables!'), row({})])],
  }),
  screen('Parental gate', parentalGate(gateFromTheSofa)),

  screen('Members only', {
    hooks: [{ identifier: 'lumeno-login-flow', screen_id: screenId('Log in'), weight: 1 }],
    components: [group(feed('members.json'), [heading(), row({})])],
  }),
  screen('Log in', loginPage),
  screen('House rules first', {
    hooks: [{ identifier: 'webview_screen_lm', screen_id: screenId('House rules'), weight: 1 }],
    components: [row(playlist('programmes'))],
  }),
  screen('House rules', pageScreen('house-rules.html')),
  screen('Web page', pageScreen('play-corner.html')),
  screen('First visit', {
    hooks: [{ identifier: 'first-time-user-experience-screen', screen_id: screenId('Welcome'), weight: 1 }],
    components: [row(playlist('programmes'))],
  }),
  screen('Welcome', {
    type: 'first-time-user-experience-screen',
    general: {
      flow_version: 1,
      show_sequence: 'show_sequence_once',
      ...Object.fromEntries(
        WELCOME.map(([title], index) => [`screen_selector_${index + 1}`, screenId(title)]),
      ),
    },
    styles: welcomeStyles,
  }),
  ...WELCOME.map(([title, data]) => screen(title, { components: [group(data, [heading(title), row({})])] })),
];
