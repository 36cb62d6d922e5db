/*
 * Lays out a group's header as a tree of plain elements for the cell engine. The settings come in
 * through one read function, which already fills in defaults and converts numbers, and the theme
 * is asked only for side paddings that are empty. Optional parts are lists of one element or none,
 * spread into their parent. Nothing here knows the entry: labels carry a function that finds the
 * text later.
 */
import type { Section } from '../../core/types/configuration';
import { isEmptyOrNil } from '../../core/utils/empty';
import { platformSelect } from '../../core/utils/platform';
import { getLabel } from '../engine/cellUtils';
import type { CellElement } from '../engine/types';
import type { ReadValue } from './cellValues';

const IMAGE_LEVEL = 100;

/** The header: an optional badge, the title, and on phones a button. */
export function viewTree(read: ReadValue, theme: Section): CellElement {
  // The cell's own padding wins, even if it is 0; only an empty one falls back to the theme. With
  // 24 in the theme, null gives 24 and 0 stays 0, which a plain truth test would get wrong.
  const sidePadding = (side: 'left' | 'right') => {
    const own = read(`group_info_padding_${side}`);
    return isEmptyOrNil(own) ? theme[`component_padding_${side}`] : own;
  };

  return {
    type: 'View',
    style: {
      borderTopWidth: read('group_info_border_top_thickness'),
      borderBottomWidth: read('group_info_border_bottom_thickness'),
      borderTopColor: read('group_info_border_top_color'),
      borderBottomColor: read('group_info_border_bottom_color'),
      paddingLeft: sidePadding('left'),
      paddingRight: sidePadding('right'),
      paddingTop: read('group_info_padding_top'),
      paddingBottom: read('group_info_padding_bottom'),
      marginTop: read('group_info_margin_top'),
      marginBottom: read('group_info_margin_bottom'),
      backgroundColor: read('group_info_background_color'),
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
    },
    elements: [content(read), ...when(read('button_element_switch'), () => button(read))],
  };
}

/**
 * This view stays even when badge and title are both off, so the button keeps its place at the end
 * of the row. The vertical position moves only the badge, because the title centres itself with
 * alignSelf.
 */
const content = (read: ReadValue): CellElement => ({
  type: 'View',
  style: { flex: 1.5, flexDirection: 'row', alignItems: read('badge_vertical_position') },
  elements: [
    ...when(read('badge_asset_switch'), () => badge(read)),
    ...when(read('title_text_switch'), () => title(read)),
  ],
});

const badge = (read: ReadValue): CellElement => ({
  type: 'Image',
  style: {
    ...spacing('margin', 'badge_asset', read),
    zIndex: IMAGE_LEVEL,
    width: read('badge_asset_width'),
    height: read('badge_asset_height'),
    aspectRatio: getAspectRatio(read('asset_aspect_ratio')),
    borderRadius: read('badge_asset_corner_radius'),
  },
  additionalProps: image(read('badge_asset')),
});

/**
 * Both keys are read while the tree is built, but the text is looked up by the function from
 * getLabel for each entry. The propName says which property of the text element receives the
 * result.
 */
const title = (read: ReadValue): CellElement => ({
  type: 'Text',
  style: {
    ...spacing('margin', 'title_text', read),
    ...typography('title_text', read),
    color: read('title_text_font_color'),
    textAlign: read('title_text_alignment'),
    flex: 1,
    flexShrink: 1,
    textAlignVertical: 'center',
    alignSelf: 'center',
  },
  data: [
    {
      func: getLabel(read('title_text_data_key'), read('title_text_custom_data_key')),
      propName: 'label',
    },
  ],
  additionalProps: {
    numberOfLines: read('title_text_number_of_lines'),
    transformText: read('title_text_transform'),
  },
});

/**
 * The switches of text and icon are independent. With both off, the view is still there with its
 * padding, border and background, but has no elements.
 */
const button = (read: ReadValue): CellElement => ({
  type: 'View',
  style: {
    ...spacing('padding', 'button_element', read),
    ...spacing('margin', 'button_element', read),
    overflow: 'hidden',
    justifyContent: 'flex-end',
    flexDirection: 'row',
    alignSelf: read('button_element_vertical_position'),
    backgroundColor: read('button_element_background_color'),
    borderColor: read('button_element_border_color'),
    borderRadius: read('button_element_corner_radius'),
    borderWidth: read('button_element_border_thickness'),
  },
  elements: [
    ...when(read('button_text_switch'), () => buttonText(read)),
    ...when(read('button_icon_switch'), () => buttonIcon(read)),
  ],
});

/**
 * With the default key More and an entry without such a field, the label is the key itself, so the
 * button reads "More". Unlike the title, the text is held to one line and aligned left, with no
 * setting for either.
 */
const buttonText = (read: ReadValue): CellElement => ({
  type: 'Text',
  style: {
    ...spacing('margin', 'button_text', read),
    ...typography('button_text', read),
    color: read('button_text_font_color'),
    textAlign: 'left',
    textAlignVertical: 'center',
    alignSelf: 'center',
  },
  data: [{ func: getLabel(read('button_text_key'), read('button_text_custom_data_key')), propName: 'label' }],
  additionalProps: { numberOfLines: 1, transformText: read('button_text_transform') },
});

/**
 * The outer view clips the picture and centres it, so the icon has a box of its own beside the
 * text.
 */
const buttonIcon = (read: ReadValue): CellElement => ({
  type: 'View',
  style: { overflow: 'hidden', justifyContent: 'center' },
  elements: [
    {
      type: 'Image',
      style: {
        alignSelf: 'flex-end',
        zIndex: IMAGE_LEVEL,
        width: read('button_icon_width'),
        height: read('button_icon_height'),
      },
      additionalProps: image(read('button_icon_asset')),
    },
  ],
});

/**
 * The element is passed as a function, so the settings of a part that is switched off are never
 * read. The list makes the result ready to spread.
 */
const when = (condition: unknown, element: () => CellElement): readonly CellElement[] =>
  condition ? [element()] : [];

const image = (uri: unknown) => ({ resizeMode: 'cover', source: { uri }, placeholderImage: null });

/**
 * For 'margin' and 'title_text', the style's marginTop comes from title_text_margin_top, and
 * likewise for the other three sides.
 */
const spacing = (kind: 'margin' | 'padding', prefix: string, read: ReadValue) => ({
  [`${kind}Top`]: read(`${prefix}_${kind}_top`),
  [`${kind}Right`]: read(`${prefix}_${kind}_right`),
  [`${kind}Bottom`]: read(`${prefix}_${kind}_bottom`),
  [`${kind}Left`]: read(`${prefix}_${kind}_left`),
});

/** The font settings that each platform uses. Browsers use those of Samsung televisions. */
const FONT_PLATFORMS = {
  ios: 'ios',
  android: 'android',
  android_tv: 'android',
  tvos: 'tvos',
  samsung_tv: 'samsung_tv',
  web: 'samsung_tv',
  lg_tv: 'lg_tv',
};

/**
 * Picks one platform's font from the settings of all. A browser maps to samsung_tv, so its title
 * size is read from title_text_samsung_tv_font_size. The keys have to match those of typography in
 * the manifest.
 */
function typography(prefix: string, read: ReadValue) {
  const platform = platformSelect(FONT_PLATFORMS);
  return {
    fontFamily: read(`${prefix}_family_${platform}_font_selector`),
    fontSize: read(`${prefix}_${platform}_font_size`),
    lineHeight: read(`${prefix}_${platform}_line_height`),
    letterSpacing: read(`${prefix}_${platform}_letter_spacing`),
  };
}

/** Returns width divided by height for a ratio such as "16x9", or 1 without a ratio. */
function getAspectRatio(ratio: unknown): number {
  // Also keeps an empty or null ratio away from the division below. "16x9" is split into 16 and 9
  // and gives about 1.78; a capital X works too.
  if (!ratio) return 1;
  const [width, height] = String(ratio).toLowerCase().split('x').map(Number);
  return Number(width) / Number(height);
}
