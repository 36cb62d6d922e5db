/*
 * Declares the settings of the television menu bar, their default values and the plugin's
 * description. The field groups serve two purposes: the manifest publishes them, and
 * `readBarStyles` uses the same list to complete missing settings, so a changed default also
 * changes how the bar is drawn. The generators build keys from the names given here. The
 * publishing details depend on the platform, with those for Samsung televisions as the fallback.
 */
import { number, select, shownWhile, text, toggle } from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import type { Defaults } from '../../../core/manifest/generateFields';
import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import type { Manifest } from '../../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../../core/plugins/publishedFor';
import { TELEVISION_CANVAS } from '../../../core/utils/dimensions';

const { absolutePositionElement, spacingKey, tvMenuLabel } = manifestFieldGenerators;

const VERSION = '6.0.1-rc.4';
const CLEAR = 'rgba(239, 239, 239, 0)';
/**
 * The same green as `GREEN` with an opacity of 0, so it is invisible.
 */
const CLEAR_GREEN = 'rgba(4, 207, 153, 0)';
const FAINT = 'rgba(239, 239, 239, 0.35)';
const WHITE = 'rgba(239, 239, 239, 1)';
const GREEN = 'rgba(4, 207, 153, 1)';

/**
 * The labels, the menu items and the secondary level all start from these values. A group that
 * needs a margin overrides it after the spread, as the menu items do with 110 on the right.
 */
const NO_MARGINS = { marginTop: 0, marginBottom: 0, marginLeft: 0, marginRight: 0 };
/**
 * `textAt` treats 'custom' as a special value. The other values are used directly as paths in the
 * screen's data.
 */
const DATA_KEYS = [
  { text: 'Title', value: 'title' },
  { text: 'Summary', value: 'summary' },
  { text: 'custom', value: 'custom' },
] as const;

/**
 * The alignment goes to `justifyContent` unchanged, so each option must have a valid flexbox
 * value.
 */
const menuItems = [
  number('menu_items_gutter', 'Menu Items Gutter', 60),
  select('menu_alignment', 'Menu alignment', 'flex-start', {
    options: [
      { text: 'Center', value: 'center' },
      { text: 'Left', value: 'flex-start' },
      { text: 'Right', value: 'flex-end' },
    ],
  }),
] as const;

/**
 * The first two toggles take part in building the sections. The alignment is passed to
 * `alignItems` of the header, which stacks its labels vertically, so there it moves them sideways.
 */
const secondaryLevel = [
  toggle('show_left_image', 'Show left image', true),
  toggle('show_buttons', 'Show buttons', true),
  toggle('show_screen_info', 'Show screen info', true),
  toggle('hide_secondary_level_menu', 'Hide menu on secondary level', false),
  select('screen_info_alignment', 'Screen info alignment', 'flex-start', {
    options: [
      { text: 'center', value: 'center' },
      { text: 'Left', value: 'flex-start' },
      { text: 'Right', value: 'flex-end' },
    ],
  }),
] as const;

/**
 * These keys start with the names of the two labels. For this reason `pickStyles` also hands them
 * to the labels, as `data_key` and `custom_data_key`. The custom key only has an effect while the
 * data key is 'custom', which is the same condition as in `shownWhile`.
 */
const secondaryLevelData = [
  select('screen_info_top_label_data_key', 'Screen info top label data key', 'custom', {
    options: DATA_KEYS,
  }),
  text(
    'screen_info_top_label_custom_data_key',
    'Screen Title custom data key',
    'extensions.genre',
    shownWhile({ 'styles/screen_info_top_label_data_key': 'custom' }),
  ),
  select('screen_info_bottom_label_data_key', 'Screen info bottom label data key', 'title', {
    options: DATA_KEYS,
  }),
  text(
    'screen_info_bottom_label_custom_data_key',
    'Screen info bottom label custom data key',
    'extensions.genre',
    shownWhile({ 'styles/screen_info_bottom_label_data_key': 'custom' }),
  ),
] as const;

/**
 * Builds the font defaults for four platforms, 16 values in all. The families must be in the same
 * order as the platforms, because they are matched by index. `letters(26, 40, BOLD)` gives, among
 * others, `tvosFontFamily` 'SFProText-Bold', `androidTvFontSize` 26 and `lgLineHeight` 40. Only
 * tvOS gets a letter spacing other than 0.
 */
const letters = (size: number, lineHeight: number, families: readonly [string, string, string, string]) =>
  Object.fromEntries(
    ['tvos', 'androidTv', 'samsung', 'lg'].flatMap((platform, index) => [
      [`${platform}FontFamily`, families[index]],
      [`${platform}FontSize`, size],
      [`${platform}LineHeight`, lineHeight],
      [`${platform}LetterSpacing`, platform === 'tvos' ? -0.4 : 0],
    ]),
  );

const BOLD = ['SFProText-Bold', 'Roboto-Bold', 'SamsungOne-800', 'Miso-Bold'] as const;

/** Default values that the bar's three labels share. */
const plainLabel: Defaults = {
  underlineColor: CLEAR,
  underlineThickness: 0,
  underlineCornerRadius: 0,
  fontColor: WHITE,
  textTransform: 'default',
  numberOfLines: 1,
  ...NO_MARGINS,
  paddingTop: 0,
  paddingBottom: 0,
  paddingLeft: 0,
  paddingRight: 0,
  textBackgroundColor: CLEAR,
  textBorderColor: CLEAR,
  textBorderThickness: 0,
  textBorderCornerRadius: 12,
};

/**
 * Later entries win over the spread ones: the underline thickness and the upper margin change from
 * 0 to 5, and the font colour from white to faint. Four colours have a value for each of the three
 * other states, which adds 12 settings to the 34 of a plain label and gives the 46 that the test
 * expects.
 */
const menuItemsLabel: Defaults = {
  ...plainLabel,
  ...letters(26, 40, BOLD),
  focusedUnderlineColor: WHITE,
  selectedUnderlineColor: CLEAR_GREEN,
  selectedAndFocusedUnderlineColor: GREEN,
  underlineThickness: 5,
  fontColor: FAINT,
  focusedFontColor: WHITE,
  selectedFontColor: GREEN,
  selectedAndFocusedFontColor: GREEN,
  marginTop: 5,
  focusedTextBackgroundColor: CLEAR,
  selectedTextBackgroundColor: CLEAR_GREEN,
  selectedAndFocusedTextBackgroundColor: CLEAR_GREEN,
  focusedTextBorderColor: CLEAR,
  selectedTextBorderColor: CLEAR,
  selectedAndFocusedTextBorderColor: CLEAR,
};

/**
 * The names of the label groups become key prefixes: 'Menu items label' gives `menu_items_label`,
 * which `readBarStyles` looks for. A renamed group would leave its label without settings. The
 * bottom label is the only one with a default for `enabled`, so it has 35 fields and the top label
 * 34.
 */
export const styleFields = [
  absolutePositionElement('Top Menu', '', {
    width: TELEVISION_CANVAS.width,
    xPosition: 0,
    yPosition: 0,
    paddingTop: 60,
    paddingLeft: 90,
    paddingRight: 90,
    paddingBottom: 60,
    backgroundColor: 'rgba(31, 31, 31, 0)',
    backgroundImage: null,
  }),
  fieldsGroup('Menu Items', '', [
    ...menuItems,
    ...spacingKey('menu items', { ...NO_MARGINS, marginRight: 110 }),
  ]),
  tvMenuLabel('Menu items label', '', menuItemsLabel),
  fieldsGroup('Secondary Level', '', [...secondaryLevel, ...spacingKey('secondary level', NO_MARGINS)]),
  fieldsGroup('Secondary level data', '', secondaryLevelData),
  tvMenuLabel('Screen info top label', '', { ...plainLabel, ...letters(20, 30, BOLD), fontColor: GREEN }),
  tvMenuLabel('Screen info bottom label', '', {
    ...plainLabel,
    ...letters(36, 44, ['SFProText-Semibold', 'Roboto-regular', 'SamsungOne-600', 'Miso-Regular']),
    textBorderCornerRadius: 0,
    enabled: true,
  }),
] as const;

/** @public */
export const manifest = {
  api: {},
  name: 'Top Menu Bar TV',
  ui_builder_support: true,
  identifier: 'top_menu_bar_tv',
  description: 'Top Menu Bar plugin for Lumeno based TV SDKs',
  type: 'menu',
  supported_nav_items: ['nav_screen', 'tv_right_button', 'tv_left_image'],
  max_nav_items: 8,
  targets: ['tv'],
  ui_frameworks: ['lumeno'],
  ...(publishedFor('tvos', 'android_tv', 'amazon', 'lg_tv') ?? PUBLISHED.samsung_tv),
  manifest_version: VERSION,
  dependency_version: VERSION,
  rules: { fields: [] },
  styles: { fields: styleFields },
} as const satisfies Manifest;
