/*
 * Builds pairs of screens: one with content, and one that its hook opens first, such as a gate, a
 * login, a page of rules or a welcome. A hook refers to its screen by `screenId` with the very
 * name that is passed to `screen`, so renaming one of them means changing both. Its `identifier`
 * also equals the `type` of that screen, as with `parent-lock-lm` for both gates. The gate for
 * strangers leads on to the login page in the same way. `WELCOME` and `loginPage` stand below the
 * function and are read only when it is called.
 */
import type { RiverRecord } from '../../core/types/configuration';
import { type Device, prefixed, type ScreenOptions, screen } from '../build';
import { group, heading, hero, list, nothingYet } from '../components';
import { feed } from '../feeds';
import { screenId } from '../ids';
import { colours, fonts } from '../look';
import { pageAddress, pictureAddress } from '../settings';
import { parentalGate } from './parentalGate';
import { usageFigures } from './usageFigures';

/** Screens with a hook that runs before they open, and the screens of these hooks. */
export const guardedScreens = (_device: Device): readonly RiverRecord[] => [
  screen('Grown-ups only', {
    supports_offline: true,
    hooks: [{ identifier: 'parent-lock-lm', screen_id: screenId('Parental gate'), weight: 1 }],
    components: [group(feed('links.json'), [heading('You know your tables!'), list({})]), usageFigures],
  }),
  screen('Parental gate', parentalGate()),
  screen('Grown-ups or members', {
    hooks: [{ identifier: 'parent-lock-lm', screen_id: screenId('Gate for strangers'), weight: 1 }],
    components: [group(feed('members.json'), [heading(), list({})])],
  }),
  // needs no styles of its own: every gate uses the styles of the first gate in the layout
  screen('Gate for strangers', {
    type: 'parent-lock-lm',
    general: { user_authentication_switch: true, login_screen: screenId('Log in') },
  }),
  screen('Members only', {
    hooks: [{ identifier: 'lumeno-login-flow', screen_id: screenId('Log in'), weight: 1 }],
    components: [group(feed('members.json'), [heading(), list({})])],
  }),
  screen('Log in', loginPage),
  screen('House rules first', {
    hooks: [{ identifier: 'webview_screen_lm', screen_id: screenId('House rules'), weight: 1 }],
    components: [hero(feed('programmes.json'))],
  }),
  screen('House rules', {
    type: 'webview_screen_lm',
    general: {
      custom_url: pageAddress('house-rules.html'),
      hide_app_nav_bar: true,
      show_floating_close_button: true,
    },
    styles: { background_color: colours.paper },
  }),
  screen('First visit', {
    hooks: [{ identifier: 'first-time-user-experience-screen', screen_id: screenId('Welcome'), weight: 1 }],
    components: [hero(feed('programmes.json'))],
  }),
  screen('Welcome', {
    type: 'first-time-user-experience-screen',
    general: {
      flow_version: 1,
      show_sequence: 'show_sequence_once',
      screen_selector_1: screenId('Welcome: stories'),
      screen_selector_2: screenId('Welcome: hearts'),
      screen_selector_3: screenId('Welcome: journeys'),
    },
    // these colours have the form #aarrggbb
    styles: {
      background_color: '#fffff6e8',
      indicator_color: colours.blueAlphaFirst,
      bottom_bar_background_color: '#ffffffff',
      is_top_button_hidden: '1',
      is_bar_login_button_hidden: '1',
      ...prefixed('navigation_bar_button', {
        border_size: 0,
        radius: 20,
        background_color: '#144777ff',
        font_ios: fonts.title,
        font_android: fonts.title,
        font_color: colours.blueAlphaFirst,
        font_color_disabled: '#5e0d1a35',
      }),
    },
  }),
  ...WELCOME.map(([name, title, text, picture]) =>
    screen(`Welcome: ${name}`, {
      components: [nothingYet(title, text, pictureAddress(`${picture}.jpg`))],
    }),
  ),
];

/**
 * One row for each page of the welcome: the end of the screen's name, the title, the text and the
 * picture without `.jpg`. The first row becomes the screen `Welcome: stories` with
 * `bramble-lane.jpg`. The names have to match the `screen_selector` settings of the `Welcome`
 * screen, which list the pages one by one: a fourth row would create a screen, but the welcome
 * would not refer to it until a selector is added. `as const` keeps each row a tuple of four, so
 * that taking it apart yields four known strings.
 */
const WELCOME = [
  ['stories', 'Hello, friend!', 'Stories, songs and games are waiting for you.', 'bramble-lane'],
  ['hearts', 'Give it a heart', 'What you like best is easy to find again.', 'wise-wood'],
  ['journeys', 'Take it along', 'Pack a programme before the journey begins.', 'rocket-rabbit'],
] as const;

/** The login page, which televisions use as well. */
export const loginPage: ScreenOptions = {
  type: 'lumeno-login-flow',
  general: {
    login_endpoint: pageAddress('login.html'),
    login_completion_action: 'default',
    allow_screen_plugin_presentation: true,
  },
  styles: {
    background_color: colours.blue,
    background_color_web_view: colours.paper,
    activity_indicator_color: colours.blue,
    back_button_hidden: false,
    title_font_ios: fonts.title,
    title_font_android: fonts.title,
    close_button_image: pictureAddress('icons/close.png'),
    back_button_image: pictureAddress('icons/back.png'),
  },
};
