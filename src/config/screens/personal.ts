/*
 * Builds the river records of the user's own screens for one device, and the account component
 * that the television layout reuses with larger styles. Most screens pair a feed or playlist with
 * a heading and a list or grid, and some add a message for when there is nothing to show. The
 * constants at the end are read only when `personalScreens` or `account` is called, except that
 * `accountButton` calls `letters` while the module loads, so `letters` must stay above it.
 */
import type { RiverRecord, Section } from '../../core/types/configuration';
import { type ComponentDraft, component, type Device, family, prefixed, screen } from '../build';
import { grid, group, heading, list, nothingYet } from '../components';
import { barIcon } from '../drawings/icons';
import { feed, localFeed, playlist, searchFeed } from '../feeds';
import { screenId } from '../ids';
import { colours, fonts } from '../look';
import { pageAddress, pictureAddress } from '../settings';

/** Screens with the user's own content and settings, and help for children and parents. */
export const personalScreens = (device: Device): readonly RiverRecord[] => [
  screen('Downloads', {
    home_offline: true,
    supports_offline: true,
    components: [
      group(localFeed('offline-content-button'), [
        heading('Ready without internet'),
        list({}, { cell: 'Download row' }),
        nothingYet(
          'Nothing packed yet',
          'Tap the arrow beside a programme to take it along.',
          picture('snow-day'),
        ),
      ]),
      group(playlist('highlights'), [heading('Good for the journey'), list({}, { cell: 'Download row' })]),
    ],
  }),
  screen('Favourites', {
    components: [
      group(localFeed('local_storage_favourites_action'), [
        heading('Your favourites'),
        grid(device, {}),
        nothingYet('No favourites yet', 'Tap a heart to keep a programme here.', picture('wise-wood')),
      ]),
    ],
  }),
  screen('Account', {
    components: [
      account(),
      group(feed('members.json'), [heading(), list({})]),
      group(feed('links.json'), [heading(), list({})]),
    ],
  }),
  screen('Tips', {
    components: [
      component('webview_component', {
        styles: { webview_height: device === 'tablet' ? 900 : 680 },
        rules: { url: pageAddress('tips.html'), allow_scrolling_y: true },
      }),
    ],
  }),
  screen('Search', {
    type: 'lm_search_screen',
    general: { fallback: screenId('Everything to watch') },
    styles: {
      navbar_android_background_color: colours.card,
      status_android_background_color: colours.card,
      active_search_android_text_color: colours.ink,
      search_hint_android_text: 'Looking for something?',
      search_hint_android_text_color: colours.softInk,
      search_text_selection_android_color: colours.blue,
      search_android_font_family: fonts.title,
      back_android_icon_asset: barIcon('back'),
      clear_android_icon_asset: barIcon('close'),
    },
    components: [
      group(searchFeed, [
        heading('Look what is here!'),
        grid(device, {}, { cell: 'Show' }),
        nothingYet('Nothing found', 'Try another word.', picture('wise-wood')),
      ]),
    ],
  }),
  screen('Everything to watch', {
    components: [
      group(playlist('programmes'), [heading('Everything to watch'), grid(device, {}, { cell: 'Show' })]),
    ],
  }),
];

/** The component that shows the user's account, and logs in and out on the login page. */
export const account = (styles: Section = {}): ComponentDraft =>
  component('lumeno-user-account-ui-component', {
    styles: {
      button_1_login_type: 'login_flow',
      user_image_placeholder: pictureAddress('icons/round/user.png'),
      user_image_bottom_margin: 12,
      ...prefixed('info_label_description', letters(colours.ink, 20)),
      ...prefixed('button_1', accountButton),
      ...prefixed('button_logout_big', accountButton),
      ...styles,
    },
    localizations: { en: { login_button_1_title_text: 'Log in' } },
  });

/**
 * Repeats one font under seven platform keys, from `title_text_font_ios` to
 * `title_text_font_lg_tv`, while colour and size have a single key each. The result has no element
 * name in it; `account` puts one in front with `prefixed`, so the same settings can serve the
 * description and both buttons.
 */
const letters = (colour: string, size: number) => ({
  title_color: colour,
  title_text_fontsize: size,
  ...family(
    ['ios', 'android', 'tvos', 'android_tv', 'web', 'samsung_tv', 'lg_tv'].map(
      (platform) => `title_text_font_${platform}`,
    ),
    fonts.title,
  ),
});

/**
 * Shared by `button_1` and `button_logout_big`, so that logging in and logging out look the same.
 * `account` spreads its `styles` argument after these values, so a caller can replace single keys:
 * the television layout sets a width of 360 instead of 200, while `border: 0` stays because it
 * passes no border.
 */
const accountButton = {
  ...letters(colours.card, 17),
  background_color: colours.blue,
  background_color_focused: colours.coral,
  radius: 17,
  border: 0,
  width: 200,
};

/**
 * Takes the name without its extension: `snow-day` becomes `/pictures/snow-day.jpg` on the
 * services' server. Pictures in another format, such as the user icon, go to `pictureAddress`
 * directly.
 */
const picture = (name: string) => pictureAddress(`${name}.jpg`);
