/*
 * Declares the settings of the television search screen together with their initial values. The
 * same lists serve twice: the manifest offers them to the configuration tool, and the screen
 * passes them to `populateConfigurationValues` along with the river's own styles or texts.
 * `searchBarLook` then looks the values up by names that it puts together from parts, so neither a
 * search in the code nor the type checker connects a key here with its use there. After a key is
 * renamed, a number read there becomes 0 and a colour becomes undefined.
 */
import { text } from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import { manifestFieldGenerators } from '../../../core/manifest/manifestFieldGenerators';
import type { ManifestItems } from '../../../core/manifest/types';
import { magnifiers } from './magnifiers';

/**
 * These build whole families of fields from a label and initial values. `searchBarLook` reads the
 * results back with the prefixes `search_bar`, `search_icon_asset` and `search_label`, so the
 * labels passed to them matter as much as the written keys.
 */
const { absolutePositionElement, spacingKey, fontKeyTV } = manifestFieldGenerators;

/**
 * Fully transparent, because its alpha is 0. As the initial colour of the border and the
 * indicator, it keeps both unseen even if only their thickness is raised.
 */
const CLEAR = 'rgba(31, 31, 31, 0)';
const DARK = 'rgba(31, 31, 31, 1)';
/**
 * Serves as the label's colour on the dark bar and as the background of the focused bar. The
 * focused bar therefore needs the dark text and the dark magnifier; change these colours together.
 */
const WHITE = 'rgba(239, 239, 239, 1)';

/**
 * Where one side differs, spread this first and write that side after it, since the later value
 * wins: the icon gets a right margin of 20 and 0 elsewhere.
 */
const NO_MARGINS = { marginTop: 0, marginRight: 0, marginBottom: 0, marginLeft: 0 };

/**
 * Puts the platform into the key names: `letters('tvos', 'SFProText-Semibold', -0.4)` gives
 * `tvosFontFamily`, `tvosFontSize` 40, `tvosLineHeight` 60 and `tvosLetterSpacing` -0.4. The
 * prefixes keep the four platforms' values apart when they are spread into one object.
 */
const letters = (platform: string, fontFamily: string, letterSpacing = 0) => ({
  [`${platform}FontFamily`]: fontFamily,
  [`${platform}FontSize`]: 40,
  [`${platform}LineHeight`]: 60,
  [`${platform}LetterSpacing`]: letterSpacing,
});

/** Many colours and icons have three fields: for the empty, the filled and the focused search bar. */
export const televisionFields = [
  fieldsGroup('Search Screen', 'This section allows you to configure the search screen', [
    { key: 'screen_margin_top', type: 'number_input', initial_value: 370 },
    { key: 'screen_margin_bottom', type: 'number_input', initial_value: 0 },
    { key: 'screen_background_color', type: 'color_picker_rgba', initial_value: CLEAR },
  ]),
  absolutePositionElement(
    'Search Bar',
    'This section allows you to configure the position and style of the search bar',
    {
      width: 1740,
      xPosition: 90,
      yPosition: 200,
      paddingTop: 25,
      paddingRight: 30,
      paddingBottom: 25,
      paddingLeft: 30,
    },
  ),
  fieldsGroup(
    'Search Bar Background',
    'This section allows you to configure the background of the search bar',
    [
      {
        key: 'search_bar_background_placeholder_color',
        type: 'color_picker_rgba',
        initial_value: DARK,
      },
      { key: 'search_bar_background_color', type: 'color_picker_rgba', initial_value: DARK },
      { key: 'search_bar_background_focus_color', type: 'color_picker_rgba', initial_value: WHITE },
      { key: 'search_bar_background_border_radius', type: 'number_input', initial_value: 12 },
    ],
  ),
  fieldsGroup('Border', 'This section allows you to configure border', [
    { key: 'border_placeholder_color', type: 'color_picker_rgba', initial_value: CLEAR },
    { key: 'border_color', type: 'color_picker_rgba', initial_value: CLEAR },
    { key: 'border_focus_color', type: 'color_picker_rgba', initial_value: CLEAR },
    { key: 'border_thickness', type: 'number_input', initial_value: 0 },
  ]),
  fieldsGroup('Indicator bottom', "This section allows you to configure the search bar's bottom indicator", [
    { key: 'indicator_bottom_placeholder_color', type: 'color_picker_rgba', initial_value: CLEAR },
    { key: 'indicator_bottom_color', type: 'color_picker_rgba', initial_value: CLEAR },
    { key: 'indicator_bottom_focus_color', type: 'color_picker_rgba', initial_value: CLEAR },
    { key: 'indicator_bottom_thickness', type: 'number_input', initial_value: 0 },
    { key: 'indicator_bottom_corner_radius', type: 'number_input', initial_value: 0 },
  ]),
  fieldsGroup('Search Icon Asset', 'This section allows to configure the search icon asset', [
    { key: 'search_icon_asset_enabled', type: 'switch', initial_value: true },
    { key: 'search_icon_asset_placeholder', type: 'uploader', initial_value: magnifiers.light },
    { key: 'search_icon_asset', type: 'uploader', initial_value: magnifiers.light },
    { key: 'search_icon_asset_focus', type: 'uploader', initial_value: magnifiers.dark },
    { key: 'search_icon_asset_width', type: 'number_input', initial_value: 60 },
    { key: 'search_icon_asset_height', type: 'number_input', initial_value: 60 },
    ...spacingKey('search icon asset', { ...NO_MARGINS, marginRight: 20 }),
  ]),
  fieldsGroup(
    'Search Label',
    'This section allows to configure the styling of the search label',
    fontKeyTV('search label', {
      placeholderFontColor: 'rgba(239, 239, 239, 0.35)',
      fontColor: WHITE,
      focusedFontColor: 'rgba(17, 17, 17, 1)',
      ...letters('tvos', 'SFProText-Semibold', -0.4),
      ...letters('android', 'Roboto-Medium'),
      ...letters('lg', 'Miso-Bold'),
      ...letters('samsung', 'SamsungOne-700'),
      textAlignment: 'left',
      textTransform: 'default',
      ...NO_MARGINS,
    }),
  ),
] as const satisfies ManifestItems;

/**
 * Kept apart from the styles because texts are localized: the manifest lists them under
 * `localizations`, and the screen fills them from the localized strings instead of `river.styles`.
 */
export const televisionTexts = [
  text('placeholder_message', 'Placeholder Message', 'Search'),
] as const satisfies ManifestItems;
