import type { ManifestItem } from '../types';
import { COLOUR, type FieldRow, group, NUMBER, toField } from './rows';

const LIGHT = 'rgba(239, 239, 239, 1)';
const DARK = 'rgba(16, 16, 16, 1)';
const CLEAR = 'rgba(0, 0, 0, 0)';

const colours = (table: Readonly<Record<string, string>>, attributes?: object): FieldRow[] =>
  Object.entries(table).map(([key, initial]) => [key, COLOUR, initial, attributes]);

export const disableCaptions = toField([
  'disable_captions',
  'switch',
  false,
  { label: 'Disable captions overlay' },
]);

/** The captions menu's texts, whose fonts only LG and Samsung have. */
const captionsFont = (prefix: string, size: number, lineHeight: number): FieldRow[] =>
  [
    ['lg', 'Museo-Bold'],
    ['samsung', 'SmsungOneUI-Bold'],
  ].flatMap(([system, family]): FieldRow[] => [
    [`${prefix}_${system}_font_family`, `${system}_font_selector`, family],
    [`${prefix}_${system}_font_size`, NUMBER, size],
    [`${prefix}_${system}_line_height`, NUMBER, lineHeight],
    [`${prefix}_${system}_letter_spacing`, NUMBER, 0],
  ]);

export const captionsStyles: readonly ManifestItem[] = [
  group('Captions - Overlay', 'Captions overlay styles', colours({ overlay_color: 'rgba(0, 0, 0, 0.5)' })),
  group('Captions - Menu Close Button', 'Close Button Styles', [
    ...colours({ close_background_color: DARK, close_focus_border_color: LIGHT, close_icon_color: LIGHT }),
    ['close_border_thickness', NUMBER, 4],
  ]),
  group(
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
  group('Captions - Menu Header Text', 'Captions Menu Header Text Label Styles', [
    ...colours({ menu_header_font_color: LIGHT }),
    ...captionsFont('menu_header', 30, 60),
  ]),
  group('Captions - Item Text', 'Captions Menu Item Text Label Styles', [
    ...colours({
      menu_item_default_font_color: 'rgba(239, 239, 239, 0.5)',
      menu_item_focused_font_color: LIGHT,
      menu_item_selected_font_color: LIGHT,
      menu_item_select_focused_font_color: LIGHT,
    }),
    ...captionsFont('menu_item', 25, 40),
  ]),
  group('Captions - Item Border', 'Captions Menu Item Border Styles', [
    ...colours({
      menu_item_border_default_color: CLEAR,
      menu_item_border_focused_color: LIGHT,
      menu_item_border_selected_color: LIGHT,
      menu_item_border_select_focused_color: LIGHT,
    }),
    ['menu_item_border_radius', NUMBER, 5],
    ['menu_item_border_thickness', NUMBER, 5],
  ]),
  group(
    'Captions - Item Tick Icon',
    'Captions Menu Item Tick Icon Styles',
    colours({ menu_item_tick_color: LIGHT }),
  ),
];

/** Key prefix -> its font selector. */
const FONT_SELECTORS = {
  lg_tv: 'lg_tv_font_selector',
  samsung_tv: 'samsung_font_selector',
  tv_os: 'tvos_font_selector',
  android_tv: 'android_font_selector',
  amazon: 'android_font_selector',
} as const;
type Television = keyof typeof FONT_SELECTORS;

/** The font family and size of a text on the televisions that have it. */
const televisionFonts = (
  text: string,
  fonts: Partial<Record<Television, readonly [family: string, size: number]>>,
): FieldRow[] =>
  Object.entries(fonts).flatMap(([system, [family, size]]): FieldRow[] => [
    [`${system}_${text}_font_family`, FONT_SELECTORS[system as Television], family],
    [`${system}_${text}_font_size`, NUMBER, size],
  ]);

/** Android TV and Amazon share their fonts: families first, then sizes. */
const androidFonts = (text: string, family: string, size: number): FieldRow[] => [
  [`android_tv_${text}_font_family`, FONT_SELECTORS.android_tv, family],
  [`amazon_${text}_font_family`, FONT_SELECTORS.amazon, family],
  [`android_tv_${text}_font_size`, NUMBER, size],
  [`amazon_${text}_font_size`, NUMBER, size],
];

export const televisionStyles: readonly ManifestItem[] = [
  group(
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
  group('Video Player - Title Text', 'Video Player Title Text Label Styles', [
    ...colours({ player_title_color: LIGHT }),
    ...televisionFonts('video_player_title', {
      lg_tv: ['Museo-Bold', 64],
      samsung_tv: ['SamsungOne-800', 64],
      tv_os: ['SFProText-Medium', 48],
    }),
    ...androidFonts('video_player_title', 'Roboto-Bold', 50),
  ]),
  group('Video Player - Summary Text', 'Video Player Summary Text Label Styles', [
    ...colours({ player_summary_color: LIGHT }),
    ...televisionFonts('video_player_summary', {
      lg_tv: ['Museo-Bold', 30],
      samsung_tv: ['SamsungOne-800', 30],
      tv_os: ['SFProText-Medium', 24],
    }),
    ...androidFonts('video_player_summary', 'Roboto-Medium', 25),
  ]),
  group(
    'Audio Player - Title Text',
    'Audio Player Title Text Label Styles',
    televisionFonts('audio_player_title', {
      lg_tv: ['Museo-Bold', 38],
      samsung_tv: ['SamsungOne-800', 38],
      tv_os: ['SFProText-Medium', 38],
      android_tv: ['Roboto-Bold', 50],
    }),
  ),
  group(
    'Audio Player - Summary Text',
    'Audio Player Summary Text Label Styles',
    televisionFonts('audio_player_summary', {
      lg_tv: ['Museo-Bold', 20],
      samsung_tv: ['SamsungOne-800', 20],
      tv_os: ['SFProText-Medium', 20],
      android_tv: ['Roboto-Medium', 25],
    }),
  ),
  group(
    'Player Time Indicator Text',
    'Player Time Indicator Text Label Styles',
    televisionFonts('player_time', {
      lg_tv: ['Museo-Bold', 20],
      samsung_tv: ['SamsungOne-800', 20],
      android_tv: ['Roboto-Bold', 20],
      amazon: ['Roboto-Bold', 20],
    }),
  ),
  group(
    'Player Run Time Indicator Text',
    'Player Run Time Indicator Text Label Styles',
    televisionFonts('audio_player_run_time', {
      lg_tv: ['Museo-Bold', 20],
      samsung_tv: ['SamsungOne-800', 20],
      tv_os: ['SFProText-Medium', 20],
      android_tv: ['Roboto-Medium', 25],
    }),
  ),
  group(
    'Player Buttons',
    'Player Buttons styles',
    colours({
      button_border_color: LIGHT,
      button_background_color: 'rgba(255, 255, 255, 0)',
      button_focused_border_color: LIGHT,
      button_focused_background_color: LIGHT,
    }),
  ),
  group('Player progress bar', 'Progress bar styles', colours({ progress_bar_background_color: LIGHT })),
];
