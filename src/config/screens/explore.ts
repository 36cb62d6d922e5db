/*
 * Lists the demonstration screens for a device, adding those of the gallery, the guarded screens
 * and the cell settings to its own. The two screens with tabs share the feed `tabs.json` and the
 * letters in `tabLetters`, but differ in their display mode. The list is a function, so it reads
 * `tabLetters`, declared below it, only when called; a call before this module has finished
 * loading would throw a ReferenceError.
 */
import type { RiverRecord } from '../../core/types/configuration';
import { type Device, prefixed, screen } from '../build';
import { grid, hero, list } from '../components';
import { feed, feedOfEntry } from '../feeds';
import { colours, fonts } from '../look';
import { pageAddress } from '../settings';
import { cellSettingsScreen } from './cellSettings';
import { galleryScreens } from './gallery';
import { guardedScreens } from './guarded';

/** Screens that demonstrate everything that the app can do. */
export const exploreScreens = (device: Device): readonly RiverRecord[] => [
  screen('Explore', { components: [list(feed('explore.json'))] }),
  screen('Tabs', {
    type: 'lumeno-tabs',
    data: feed('tabs.json'),
    styles: {
      display_mode: 'dynamic',
      tab_bar_gutter: 8,
      tab_cell_indicator_color: colours.blue,
      ...prefixed('text_label', tabLetters),
    },
  }),
  screen('Web page', {
    type: 'webview_screen_lm',
    general: { custom_url: pageAddress('play-corner.html'), hide_webview_nav_bar: false },
    styles: {
      navbar_background_color: colours.blue,
      menu_background_color: colours.ink,
      loading_progress_color: colours.sun,
    },
  }),
  screen('Tabs below a hero', {
    type: 'lumeno-tabs',
    data: feed('tabs.json'),
    styles: { display_mode: 'fixed', display_mode_tab_width: 110, ...prefixed('text_label', tabLetters) },
    components: [hero(feed('highlights.json'))],
  }),
  screen('Tab', {
    components: [grid(device, feedOfEntry('genre'), { cell: 'Show', styles: { component_margin_top: 16 } })],
  }),
  ...galleryScreens(device),
  ...guardedScreens(device),
  cellSettingsScreen(device),
  screen('Streams', { components: [list(feed('streams.json'))] }),
];

/**
 * Two states, two platforms and four settings give 16 keys, such as `active_ios_font_size`. Only
 * the colour depends on the state, so active and default tabs have letters of the same size.
 * `flatMap` removes a single level of nesting at each step, which leaves the key and value pairs
 * whole for `Object.fromEntries`; a plain `map` in either place would break this.
 */
const tabLetters = Object.fromEntries(
  ['active', 'default'].flatMap((state) =>
    ['ios', 'android'].flatMap((platform) => [
      [`${state}_${platform}_font_family`, fonts.title],
      [`${state}_${platform}_font_size`, 16],
      [`${state}_${platform}_line_height`, 22],
      [`${state}_${platform}_font_color`, state === 'active' ? colours.blue : colours.softInk],
    ]),
  ),
);
