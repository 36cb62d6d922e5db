/*
 * Translates the flat settings of the search screen into nested styles, one object for each view
 * of the bar. The status selects which variant of a colour or icon is read, by building the
 * setting's name from parts. Sizes and spacing are the same in every status, so the bar does not
 * change its size when it gets the focus.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { letters, margins, paddings } from '../../../cells/tv/frame/elementStyles';
import type { Section } from '../../../core/types/configuration';
import { toNumber } from '../../../core/utils/numbers';

export type Status = 'placeholder' | 'default' | 'focused';

/** The part of a setting's name that stands for the status. It differs for colours, texts and icons. */
const PREFIXES = { placeholder: 'placeholder_', default: '', focused: 'focus_' } as const;
/**
 * Only the focused form differs here: the label's colour is `search_label_focused_font_color`,
 * while a border's is `border_focus_color`.
 */
const LETTER_PREFIXES = { ...PREFIXES, focused: 'focused_' } as const;
/**
 * Icons carry the status at the end of the name, as in `search_icon_asset_focus`.
 */
const ICON_SUFFIXES = { placeholder: '_placeholder', default: '', focused: '_focus' } as const;

/** Returns the styles of a television's search bar, in a screen that begins `screenMargin` below the top. */
export function searchBarLook(settings: Section, status: Status, screenMargin: number) {
  // A setting without a usable number counts as 0.
  const number = (key: string) => toNumber(settings[key]) ?? 0;
  // For `border`, the three statuses read `border_placeholder_color`, `border_color` and
  // `border_focus_color`.
  const color = (element: string) => settings[`${element}_${PREFIXES[status]}color`] as string;

  // With a configured y position of 200 and a `screenMargin` of 60, `top` becomes 140, so the
  // configured position counts from the top edge and not from where the screen begins.
  return {
    place: {
      position: 'absolute',
      width: number('search_bar_width'),
      start: number('search_bar_x_position'),
      top: number('search_bar_y_position') - screenMargin,
    },
    indicator: {
      borderBottomColor: color('indicator_bottom'),
      borderBottomWidth: number('indicator_bottom_thickness'),
      borderRadius: number('indicator_bottom_corner_radius'),
    },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      ...paddings(settings, 'search_bar'),
      backgroundColor: color('search_bar_background'),
      borderRadius: number('search_bar_background_border_radius'),
      borderColor: color('border'),
      borderWidth: number('border_thickness'),
    },
    icon: {
      uri: settings[`search_icon_asset${ICON_SUFFIXES[status]}`],
      style: {
        width: number('search_icon_asset_width'),
        height: number('search_icon_asset_height'),
        ...margins(settings, 'search_icon_asset'),
      },
    },
    label: margins(settings, 'search_label') as ViewStyle,
    text: {
      ...letters(settings, 'search_label'),
      textAlign: settings.search_label_text_alignment,
      color: settings[`search_label_${LETTER_PREFIXES[status]}font_color`],
    } as TextStyle,
  } as const;
}
