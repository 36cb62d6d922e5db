/*
 * Draws a text with an underline, for menu items and for the title and summary of a screen.
 * `pickStyles` first cuts the settings of one label out of those of the bar, so the same component
 * can serve labels with different key prefixes. The focus and selection then give a state, which
 * decides the colours, while sizes, margins and fonts stay the same in each state.
 */
import { StyleSheet, View } from 'react-native';
import { textTransform } from '../../../cells/engine/cellUtils';
import type { Section } from '../../../core/types/configuration';
import { platformSelect } from '../../../core/utils/platform';
import { Label } from '../../../host/views/Label';
import { type ItemState, itemState } from './itemState';

interface Props {
  /** The settings of this label, as `pickStyles` returns them. */
  readonly styles: Section;
  readonly title: string;
  readonly isSelected?: boolean;
  readonly isFocused?: boolean;
}

/** The platform whose font settings are used. Browsers use the settings for Samsung televisions. */
const LETTERS = platformSelect({
  tvos: 'tvos',
  android_tv: 'android_tv',
  amazon: 'android_tv',
  lg_tv: 'lg',
  default: 'samsung',
});

/** Picks the settings of one label from those of the bar, and removes the label's name from their keys. */
export const pickStyles = (styles: Section, label: string): Section =>
  Object.fromEntries(
    Object.entries(styles)
      .filter(([key]) => key.startsWith(label))
      .map(([key, value]) => [key.replace(`${label}_`, ''), value]),
  );

/**
 * A label without the two flags, as in the screen header, has the default state and needs no
 * colours for other states.
 */
export function MenuLabel({ styles, title, isSelected = false, isFocused = false }: Props) {
  // Only an explicit `false` hides the label. Settings without an `enabled` key still draw it.
  if (styles.enabled === false) return null;
  const state = itemState(isFocused, isSelected);
  return (
    <View style={[layout.box, boxStyle(styles, state)]}>
      <Label numberOfLines={styles.number_of_lines as number} style={[layout.text, textStyle(styles, state)]}>
        {textTransform(styles.text_transform as string, title)}
      </Label>
    </View>
  );
}

/**
 * The default state has no prefix: 'font_color' is read as it is, but for the focused state it
 * becomes 'focused_font_color'.
 */
const colourOf = (styles: Section, state: ItemState, key: string) =>
  styles[state === 'default' ? key : `${state}_${key}`] as string;

/**
 * Only the bottom border has a width, so the border colour shows as an underline.
 */
const boxStyle = (styles: Section, state: ItemState) => ({
  borderBottomWidth: styles.underline_thickness as number,
  borderRadius: styles.underline_corner_radius as number,
  borderColor: colourOf(styles, state, 'underline_color'),
});

/**
 * The font keys start with the value of `LETTERS`, for example `samsung_font_size`. These prefixes
 * differ from those of the screen picker, which uses `samsung_tv`, so the two constants can't be
 * shared.
 */
const textStyle = (styles: Section, state: ItemState) => ({
  color: colourOf(styles, state, 'font_color'),
  backgroundColor: colourOf(styles, state, 'text_background_color'),
  borderColor: colourOf(styles, state, 'text_border_color'),
  borderWidth: styles.text_border_thickness as number,
  borderRadius: styles.text_border_corner_radius as number,
  marginTop: styles.margin_top as number,
  marginBottom: styles.margin_bottom as number,
  marginLeft: styles.margin_left as number,
  marginRight: styles.margin_right as number,
  paddingTop: styles.padding_top as number,
  paddingBottom: styles.padding_bottom as number,
  paddingLeft: styles.padding_left as number,
  paddingRight: styles.padding_right as number,
  fontFamily: styles[`${LETTERS}_font_family`] as string,
  fontSize: styles[`${LETTERS}_font_size`] as number,
  lineHeight: styles[`${LETTERS}_line_height`] as number,
  letterSpacing: styles[`${LETTERS}_letter_spacing`] as number,
});

/**
 * With a flex of 0 the box takes the size of its text. With 1 it shares the free space of its
 * parent.
 */
const layout = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    flex: platformSelect({ android_tv: 0, amazon: 0, default: 1 }),
  },
  text: { textAlign: 'center', overflow: 'hidden' },
});
