/*
 * Builds the settings that style the television player and its captions menu. The work is done
 * once, while the module loads: small helpers expand compact tables of colours and fonts into flat
 * lists of fields, and `fieldsGroup` wraps each list under a heading for the two exported lists.
 * Font helpers repeat one text for several systems and pass a prefix made of system and text to
 * `titledFields`. The running app relies on keys, types and initial values, so renaming a table
 * entry changes the setting itself, while titles and descriptions can be reworded.
 */
import { startCase } from 'es-toolkit';
import { titledFields } from '../elementFields';
import { androidFont, colour, field, number, toggle } from '../fields';
import { fieldsGroup } from '../fieldsGroup';
import type { ManifestField, ManifestItem } from '../types';

/**
 * The default colour of unfocused item text spells out the same 239 channels at alpha 0.5, so a
 * change here must be repeated there to keep both shades related.
 */
const LIGHT = 'rgba(239, 239, 239, 1)';
/**
 * Both menu gradients start with this colour and end with the same 16 channels at alpha 0, so only
 * the opacity changes along the fade. A new value here needs those two end colours changed too.
 */
const DARK = 'rgba(16, 16, 16, 1)';
/**
 * The border thickness has one field for all item states. An item without focus therefore hides
 * its border through this zero alpha, not through a width of 0.
 */
const CLEAR = 'rgba(0, 0, 0, 0)';

/**
 * Fields come out in the order in which the table is written, because these string keys keep their
 * insertion order. The label is derived from the key: `scrub_total` becomes "Scrub Total". The
 * same `attributes` object goes to each field of the table, as with the section of the scrub bar,
 * so a field that needs other attributes needs its own call.
 */
const colours = (table: Readonly<Record<string, string>>, attributes?: object): ManifestField[] =>
  Object.entries(table).map(([key, initial]) => colour(key, startCase(key), initial, attributes));

/**
 * The switch is a negative one: its initial value `false` leaves the captions overlay enabled.
 */
export const disableCaptions = toggle('disable_captions', 'Disable captions overlay', false);

/** The font fields of a text in the captions menu, which only LG and Samsung have. */
const captionsFont = (prefix: string, size: number, lineHeight: number): ManifestField[] =>
  [
    ['lg', 'Museo-Bold'],
    ['samsung', 'SmsungOneUI-Bold'],
  ].flatMap(([system, family]) =>
    titledFields(`${prefix}_${system}`, [
      field(`${system}_font_selector`)('font_family', 'Font Family', family),
      number('font_size', 'Font Size', size),
      number('line_height', 'Line Height', lineHeight),
      number('letter_spacing', 'Letter Spacing', 0),
    ]),
  );

/**
 * The spreads put the colours of a text before its fonts. For the header,
 * `captionsFont('menu_header', 30, 60)` passes four fields under `menu_header_lg` and then four
 * under `menu_header_samsung`, with size 30 and line height 60 in both. The text precedes the
 * system in these prefixes, whereas the player texts use the reverse order, as in
 * `lg_tv_video_player_title`.
 */
export const captionsStyles: readonly ManifestItem[] = [
  fieldsGroup(
    'Captions - Overlay',
    'Captions overlay styles',
    colours({ overlay_color: 'rgba(0, 0, 0, 0.5)' }),
  ),
  fieldsGroup('Captions - Menu Close Button', 'Close Button Styles', [
    ...colours({ close_background_color: DARK, close_focus_border_color: LIGHT, close_icon_color: LIGHT }),
    number('close_border_thickness', 'Close Border Thickness', 4),
  ]),
  fieldsGroup(
    'Captions - Menu',
    'Captions Menu Styles',
    colours({
      menu_background_color: DARK,
      menu_top_gradient_start_color: DARK,
      menu_top_gradient_end_color: 'rgba(16, 16, 16, 0)',
      menu_bottom_gradient_start_color: DARK,
      menu_bottom_gradient_end_color: 'rgba(16, 16, 16, 0)',
    }),
  ),
  fieldsGroup('Captions - Menu Header Text', 'Captions Menu Header Text Label Styles', [
    ...colours({ menu_header_font_color: LIGHT }),
    ...captionsFont('menu_header', 30, 60),
  ]),
  fieldsGroup('Captions - Item Text', 'Captions Menu Item Text Label Styles', [
    ...colours({
      menu_item_default_font_color: 'rgba(239, 239, 239, 0.5)',
      menu_item_focused_font_color: LIGHT,
      menu_item_selected_font_color: LIGHT,
      menu_item_select_focused_font_color: LIGHT,
    }),
    ...captionsFont('menu_item', 25, 40),
  ]),
  fieldsGroup('Captions - Item Border', 'Captions Menu Item Border Styles', [
    ...colours({
      menu_item_border_default_color: CLEAR,
      menu_item_border_focused_color: LIGHT,
      menu_item_border_selected_color: LIGHT,
      menu_item_border_select_focused_color: LIGHT,
    }),
    number('menu_item_border_radius', 'Menu Item Border Radius', 5),
    number('menu_item_border_thickness', 'Menu Item Border Thickness', 5),
  ]),
  fieldsGroup(
    'Captions - Item Tick Icon',
    'Captions Menu Item Tick Icon Styles',
    colours({ menu_item_tick_color: LIGHT }),
  ),
];

/** Key prefix of a television system -> the type of its font fields. */
const FONT_SELECTORS = {
  lg_tv: 'lg_tv_font_selector',
  samsung_tv: 'samsung_font_selector',
  tv_os: 'tvos_font_selector',
  android_tv: 'android_font_selector',
  amazon: 'android_font_selector',
} as const;
/**
 * Deriving the type from the table means that a system can be given fonts only if it has a
 * selector here. `Object.entries` widens the keys to `string`, which is why `televisionFonts`
 * casts them back before the lookup.
 */
type Television = keyof typeof FONT_SELECTORS;

/** The font family and size of a text, for each television system in `fonts`. */
const televisionFonts = (
  text: string,
  fonts: Partial<Record<Television, readonly [family: string, size: number]>>,
): ManifestField[] =>
  Object.entries(fonts).flatMap(([system, [family, size]]) =>
    titledFields(`${system}_${text}`, [
      field(FONT_SELECTORS[system as Television])('font_family', 'Font Family', family),
      number('font_size', 'Font Size', size),
    ]),
  );

/** The same font for Android TV and Amazon: first both font families, then both sizes. */
const androidFonts = (text: string, family: string, size: number): ManifestField[] =>
  [androidFont('font_family', 'Font Family', family), number('font_size', 'Font Size', size)].flatMap(
    (font) => ['android_tv', 'amazon'].flatMap((system) => titledFields(`${system}_${text}`, [font])),
  );

/**
 * A system left out of a `televisionFonts` table gets no fields for that text: `player_time` has
 * none for `tv_os`, and the audio texts have none for `amazon`. The video texts add Android TV and
 * Amazon through `androidFonts`, which groups by property instead of by system: for the title,
 * both families "Roboto-Bold" come before both sizes 50.
 */
export const televisionStyles: readonly ManifestItem[] = [
  fieldsGroup(
    'Scrub bar',
    'This section allows you to configure the styling of the scrub bar',
    colours(
      {
        scrub_total: 'rgba(255, 255, 255, 0.35)',
        scrub_buffer: 'rgba(255, 255, 255, 0.8)',
        scrub_progress: 'rgba(4, 207, 153, 1)',
        scrub_handle: 'rgba(255, 255, 255, 1)',
      },
      { section: 'scrub' },
    ),
  ),
  fieldsGroup('Video Player - Title Text', 'Video Player Title Text Label Styles', [
    ...colours({ player_title_color: LIGHT }),
    ...televisionFonts('video_player_title', {
      lg_tv: ['Museo-Bold', 64],
      samsung_tv: ['SamsungOne-800', 64],
      tv_os: ['SFProText-Medium', 48],
    }),
    ...androidFonts('video_player_title', 'Roboto-Bold', 50),
  ]),
  fieldsGroup('Video Player - Summary Text', 'Video Player Summary Text Label Styles', [
    ...colours({ player_summary_color: LIGHT }),
    ...televisionFonts('video_player_summary', {
      lg_tv: ['Museo-Bold', 30],
      samsung_tv: ['SamsungOne-800', 30],
      tv_os: ['SFProText-Medium', 24],
    }),
    ...androidFonts('video_player_summary', 'Roboto-Medium', 25),
  ]),
  fieldsGroup(
    'Audio Player - Title Text',
    'Audio Player Title Text Label Styles',
    televisionFonts('audio_player_title', {
      lg_tv: ['Museo-Bold', 38],
      samsung_tv: ['SamsungOne-800', 38],
      tv_os: ['SFProText-Medium', 38],
      android_tv: ['Roboto-Bold', 50],
    }),
  ),
  fieldsGroup(
    'Audio Player - Summary Text',
    'Audio Player Summary Text Label Styles',
    televisionFonts('audio_player_summary', {
      lg_tv: ['Museo-Bold', 20],
      samsung_tv: ['SamsungOne-800', 20],
      tv_os: ['SFProText-Medium', 20],
      android_tv: ['Roboto-Medium', 25],
    }),
  ),
  fieldsGroup(
    'Player Time Indicator Text',
    'Player Time Indicator Text Label Styles',
    televisionFonts('player_time', {
      lg_tv: ['Museo-Bold', 20],
      samsung_tv: ['SamsungOne-800', 20],
      android_tv: ['Roboto-Bold', 20],
      amazon: ['Roboto-Bold', 20],
    }),
  ),
  fieldsGroup(
    'Player Run Time Indicator Text',
    'Player Run Time Indicator Text Label Styles',
    televisionFonts('audio_player_run_time', {
      lg_tv: ['Museo-Bold', 20],
      samsung_tv: ['SamsungOne-800', 20],
      tv_os: ['SFProText-Medium', 20],
      android_tv: ['Roboto-Medium', 25],
    }),
  ),
  fieldsGroup(
    'Player Buttons',
    'Player Buttons styles',
    colours({
      button_border_color: LIGHT,
      button_background_color: 'rgba(255, 255, 255, 0)',
      button_focused_border_color: LIGHT,
      button_focused_background_color: LIGHT,
    }),
  ),
  fieldsGroup(
    'Player progress bar',
    'Progress bar styles',
    colours({ progress_bar_background_color: LIGHT }),
  ),
];
