/*
 * Builds the screens that show the components at work, with full feeds as well as with empty, long
 * and failing ones. Where a heading, a rail or a grid stands in a group, the feed is given to the
 * group, and its rails and grids get an empty source. Outside a group, rails and grids name their
 * own feed. The device is passed on to each rail and grid, while lists, heroes and headings don't
 * take it.
 */
import { range } from 'es-toolkit';
import type { RiverRecord } from '../../core/types/configuration';
import { component, type Device, family, screen } from '../build';
import { grid, group, heading, hero, list, nothingYet, rail } from '../components';
import { feed } from '../feeds';
import { colours, fonts } from '../look';
import { pageAddress, pictureAddress } from '../settings';

/**
 * The row of the screen with twenty-five rows whose address asks for status 500, so that one
 * failure can be seen among its neighbours: row 3 requests `row/3.json?status=500`, row 4 just
 * `row/4.json`. `range(1, 26)` leaves out its end and yields 1 to 25, so a number outside these
 * would make no row fail.
 */
const FAILING_ROW = 3;
/**
 * Options for short lists and grids, either passed as they are or spread before other options. The
 * spread is shallow: options that bring `rules` of their own after it would replace this object
 * and lose the limit of 4, unless they repeat it. The same object is shared by several components,
 * so it must not be changed in place.
 */
const few = { rules: { item_limit: 4 } };

/** Screens that show every component, and the same feed in every cell style. */
export const galleryScreens = (device: Device): readonly RiverRecord[] => [
  screen('Components', {
    components: [
      // shows the film in the docked player, if there is one
      component('video-details-lm', { cell: 'Now playing' }),
      hero(feed('highlights.json')),
      rail(device, feed('programmes.json'), {
        cell: 'Show',
        cells: 2,
        styles: {
          mobile_horizontal_indicator_toggle: true,
          mobile_horizontal_indicator_color_default: 'rgba(71, 119, 255, 0.25)',
          mobile_horizontal_indicator_color_active: 'rgba(71, 119, 255, 1)',
        },
      }),
      list(feed('programmes.json'), few),
      grid(device, feed('programmes.json'), { ...few, cell: 'Show' }),
      component('webview_component', {
        rules: { url: pageAddress('tips.html'), allow_scrolling_y: true },
        styles: { webview_height: 220 },
      }),
      group(feed('empty.json'), [
        heading('An empty group'),
        rail(device, {}),
        nothingYet('Nobody here yet', 'They are still on their way.', pictureAddress('moon-boat.jpg')),
      ]),
    ],
  }),
  screen('Group of fifty', {
    components: [
      group(feed('fifty.json'), [
        heading(),
        rail(device, {}, { rules: { item_limit: 10 } }),
        rail(device, {}, { cells: 2.4, rules: { item_limit: 10 } }),
        grid(device, {}),
      ]),
    ],
  }),
  screen('Twenty-five rows', {
    rules: { pull_to_refresh_enabled: true },
    components: range(1, 26).map((row) =>
      group(feed(row === FAILING_ROW ? `row/${row}.json?status=500` : `row/${row}.json`), [
        heading(),
        rail(device, {}),
      ]),
    ),
  }),
  // tests settings that may be published by mistake: empty, zero or negative values
  screen('Left empty', {
    components: [
      rail(device, feed('programmes.json'), { cell: 'Show', cells: 0 }),
      rail(device, feed('programmes.json'), {
        cell: 'Show',
        styles: { horizontal_list_scaled_switch: false, horizontal_list_cell_width: -5 },
      }),
      grid(device, feed('programmes.json'), { cell: 'Show', columns: 0 }),
    ],
  }),
  screen('Hearts', {
    type: 'favorites',
    components: [list({}, { styles: { component_padding_top: 16 } })],
    styles: {
      ...family(
        ['empty_text_family_ios_font_selector', 'empty_text_family_android_font_selector'],
        fonts.title,
      ),
      empty_text_font_color: colours.ink,
    },
    localizations: { en: { favorites_empty_text: 'Tap a heart to fill this list' } },
  }),
  screen('Cells', {
    components: [
      hero(feed('highlights.json')),
      ...['Card', 'Show', 'Picture', 'Picture with rounded corners'].map((cell) =>
        rail(device, feed('highlights.json'), { cell }),
      ),
      list(feed('highlights.json'), few),
    ],
  }),
];
