import type { RiverRecord } from '../../core/types/configuration';
import { type Device, family, prefixed, screen } from '../build';
import { group, heading, hero, list, nothingYet } from '../components';
import { feed } from '../feeds';
import { screenId } from '../ids';
import { colours, fonts } from '../look';
import { pageAddress, pictureAddress } from '../settings';

/** Screens that something stands in front of, and what stands there. */
export const guardedScreens = (_device: Device): readonly RiverRecord[] => [
  screen('Grown-ups only', {
    hooks: [{ identifier: 'parent-lock-lm', screen_id: screenId('Parental gate'), weight: 1 }],
    components: [group(feed('links.json'), [heading('You know your tables!'), list({})])],
  }),
  screen('Parental gate', {
    type: 'parent-lock-lm',
    general: {
      background_type: 'Color',
      background_color: colours.paper,
      close_button_image: pictureAddress('icons/round/close.png'),
      close_button_position: 'Left',
      delete_icon_image: pictureAddress('icons/blue/back.png'),
      is_use_digits: true,
      maximal_multiplier: 9,
      ...family(
        GATE_TEXTS.map((text) => `${text}_font_ios`),
        fonts.title,
      ),
      ...family(
        GATE_TEXTS.map((text) => `${text}_font_android`),
        fonts.title,
      ),
      ...family(
        GATE_TEXTS.map((text) => `${text}_font_color`),
        colours.ink,
      ),
      error_message_text_font_color: colours.coral,
      challenge_text_font_size: 34,
      math_answer_text_font_size: 34,
      math_answer_underline_color: colours.blue,
      keypad_font_ios: fonts.title,
      keypad_font_android: fonts.title,
      keypad_font_size: 26,
      keypad_default_color: colours.ink,
      keypad_default_background_color: colours.card,
      keypad_default_border_color: colours.sun,
      keypad_active_color: colours.card,
      keypad_active_background_color: colours.blue,
      keypad_active_border_color: colours.blue,
    },
    localizations: {
      en: {
        instructions_text: 'Ask a grown-up to help',
        error_message_text: 'Not quite. Try this one',
        multiplier_text: 'times',
      },
    },
  }),
  screen('Members only', {
    hooks: [{ identifier: 'lumeno-login-flow', screen_id: screenId('Log in'), weight: 1 }],
    components: [group(feed('members.json'), [heading(), list({})])],
  }),
  screen('Log in', {
    type: 'lumeno-login-flow',
    general: {
      login_endpoint: pageAddress('login.html'),
      login_completion_action: 'default',
      allow_screen_plugin_presentation: true,
    },
    styles: {
      background_color: colours.blue,
      background_color_web_view: colours.paper,
      back_button_hidden: false,
      title_font_ios: fonts.title,
      title_font_android: fonts.title,
      close_button_image: pictureAddress('icons/close.png'),
      back_button_image: pictureAddress('icons/back.png'),
    },
  }),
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
    // alpha first
    styles: {
      background_color: '#fffff6e8',
      indicator_color: colours.blueAlphaFirst,
      bottom_bar_background_color: '#ffffffff',
      is_top_button_hidden: '1',
      ...BAR_BUTTONS,
    },
    localizations: { en: { sign_in_button_text: 'Sign in' } },
  }),
  ...WELCOME.map(([name, title, text, picture]) =>
    screen(`Welcome: ${name}`, {
      components: [nothingYet(title, text, pictureAddress(`${picture}.jpg`))],
    }),
  ),
];

const GATE_TEXTS = ['instructions_text', 'error_message_text', 'challenge_text', 'math_answer_text'];

const WELCOME = [
  ['stories', 'Hello, friend!', 'Stories, songs and games are waiting for you.', 'bramble-lane'],
  ['hearts', 'Give it a heart', 'What you like best is easy to find again.', 'wise-wood'],
  ['journeys', 'Take it along', 'Pack a programme before the journey begins.', 'rocket-rabbit'],
] as const;

const BAR_BUTTONS = Object.assign(
  {},
  ...['navigation_bar_button', 'sign_in_bar_button'].map((name) =>
    prefixed(name, {
      border_size: 0,
      radius: 20,
      background_color: '#144777ff',
      font_ios: fonts.title,
      font_android: fonts.title,
      font_color: colours.blueAlphaFirst,
      font_color_disabled: '#5e0d1a35',
    }),
  ),
);
