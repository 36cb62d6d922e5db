/*
 * Translates the flat configuration into the props and styles that the sheet's components use.
 * Each component calls the getter for its element, and the getters build their keys from the
 * element's name through shared helpers for margins and letters. Nothing is stored here, so the
 * results depend only on the arguments and the platform. The manifest declares fields under the
 * same keys, so a renamed key has to change there as well.
 */
import type { PipesEntry } from '../../core/types/feed';
import { getAt } from '../../core/utils/getAt';
import { platformSelect } from '../../core/utils/platform';
import type { Heading, SheetConfiguration, SpacedElement } from './parseConfiguration';

/**
 * The ending of the font key. Platforms other than iOS use the Android field. The literal types
 * let the compiler check the keys built from it below.
 */
const FONT = platformSelect({
  ios: 'family_ios_font_selector',
  default: 'family_android_font_selector',
} as const);
const SPACING = platformSelect({ ios: 'ios_letter_spacing', default: 'android_letter_spacing' } as const);

/**
 * The width limits the row as a whole, so the label has to subtract the row's padding and margins
 * again.
 */
export const getItemProps = (configuration: SheetConfiguration, width: number) => ({
  backgroundColor: configuration.modal_bottom_sheet_item_background_color,
  focusedBackgroundColor: configuration.modal_bottom_sheet_item_focus_background_color,
  style: {
    borderRadius: configuration.modal_bottom_sheet_item_corner_radius,
    ...margins(configuration, 'item'),
    paddingTop: configuration.modal_bottom_sheet_item_padding_top,
    paddingRight: configuration.modal_bottom_sheet_item_padding_right,
    paddingBottom: configuration.modal_bottom_sheet_item_padding_bottom,
    paddingLeft: configuration.modal_bottom_sheet_item_padding_left,
    maxWidth: width,
  },
});

/**
 * The margins stay apart from the size, because ItemIcon puts them on the View around the picture.
 */
export const getItemIconProps = (configuration: SheetConfiguration) => ({
  width: configuration.modal_bottom_sheet_item_icon_width,
  height: configuration.modal_bottom_sheet_item_icon_height,
  flavour: configuration.modal_bottom_sheet_item_icon_flavour,
  style: margins(configuration, 'item_icon'),
});

/**
 * The maximum width is what remains beside the icon. With the manifest's defaults and a width of
 * 375 that is 375 - 44 - 6 - 0 - 14 - 20 = 291. A new horizontal space in the row must be
 * subtracted here too.
 */
export const getItemLabelProps = (configuration: SheetConfiguration, width: number) => ({
  color: configuration.modal_bottom_sheet_item_label_font_color,
  focusedColor: configuration.modal_bottom_sheet_item_label_focus_font_color,
  transform: configuration.modal_bottom_sheet_item_label_transform,
  letters: letters(configuration, 'item_label'),
  style: {
    ...margins(configuration, 'item_label'),
    maxWidth:
      width -
      configuration.modal_bottom_sheet_item_icon_width -
      sideways(margins(configuration, 'item_icon')) -
      sideways(margins(configuration, 'item')) -
      configuration.modal_bottom_sheet_item_padding_left -
      configuration.modal_bottom_sheet_item_padding_right,
  },
});

/**
 * The header uses room to divide its width, while CloseButton uses the remaining values.
 */
export const getCloseButtonProps = (configuration: SheetConfiguration) => ({
  enabled: configuration.modal_bottom_sheet_close_switch,
  asset: configuration.modal_bottom_sheet_close_asset,
  focusedAsset: configuration.modal_bottom_sheet_close_focus_asset,
  size: {
    width: configuration.modal_bottom_sheet_close_width,
    height: configuration.modal_bottom_sheet_close_height,
  },
  style: margins(configuration, 'close'),
  /** The width kept free for the button, also when the button is switched off. */
  room: configuration.modal_bottom_sheet_close_width + sideways(margins(configuration, 'close')),
});

/**
 * The colour sits with the letters here, whereas a label's colour is separate because it changes
 * with focus.
 */
export const getTitleProps = (configuration: SheetConfiguration, name: Heading) => ({
  enabled: configuration[`modal_bottom_sheet_${name}_switch`],
  numberOfLines: configuration[`modal_bottom_sheet_${name}_number_of_lines`],
  transform: configuration[`modal_bottom_sheet_${name}_transform`],
  letters: {
    ...letters(configuration, name),
    color: configuration[`modal_bottom_sheet_${name}_font_color`],
  },
  style: margins(configuration, name),
});

/**
 * The data key may be a path: 'extensions.note' is looked up as extensions, then note. The result
 * can be of any type, so the caller checks for a string.
 */
export const getTextValue = (entry: PipesEntry, configuration: SheetConfiguration, name: Heading): unknown =>
  getAt(entry, configuration[`modal_bottom_sheet_${name}_data_key`].split('.'));

/**
 * Works for elements that have all four margin keys, which SpacedElement restricts at compile
 * time.
 */
const margins = (configuration: SheetConfiguration, element: SpacedElement) => ({
  marginTop: configuration[`modal_bottom_sheet_${element}_margin_top`],
  marginRight: configuration[`modal_bottom_sheet_${element}_margin_right`],
  marginBottom: configuration[`modal_bottom_sheet_${element}_margin_bottom`],
  marginLeft: configuration[`modal_bottom_sheet_${element}_margin_left`],
});

/**
 * The horizontal space that an element's margins add to its width.
 */
const sideways = ({ marginLeft, marginRight }: { marginLeft: number; marginRight: number }) =>
  marginLeft + marginRight;

/**
 * The font and letter spacing come from the platform's own keys; size and line height are shared.
 */
const letters = (configuration: SheetConfiguration, element: Heading | 'item_label') => ({
  fontFamily: configuration[`modal_bottom_sheet_${element}_${FONT}`],
  fontSize: configuration[`modal_bottom_sheet_${element}_font_size`],
  lineHeight: configuration[`modal_bottom_sheet_${element}_line_height`],
  letterSpacing: configuration[`modal_bottom_sheet_${element}_${SPACING}`],
});
