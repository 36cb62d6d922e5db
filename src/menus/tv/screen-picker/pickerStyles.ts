/*
 * Turns the settings of the screen picker, which can be missing or written as texts, into numbers,
 * colours and style objects for drawing. The settings are first completed with the defaults from
 * the manifest, and small readers then pick values out of the completed section by key. The result
 * holds the frame of the column and one set of item styles for each of the four states, so a
 * component only has to choose a set.
 */
import { populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { Section } from '../../../core/types/configuration';
import { TELEVISION_CANVAS } from '../../../core/utils/dimensions';
import { platformSelect } from '../../../core/utils/platform';
import { manifest, USUAL_WIDTH } from './manifest';

/** The platform whose font settings are used. Browsers use the settings for Samsung televisions. */
const LETTERS = platformSelect({
  tvos: 'tvos',
  android_tv: 'android_tv',
  lg_tv: 'lg_tv',
  default: 'samsung_tv',
});

const complete = populateConfigurationValues(manifest.styles.fields);

/** Reads the position of the column and the styles of its items from the component's styles. */
export function getPickerStyles(styles: Section | undefined) {
  const settings = complete(styles) as Section;
  // These readers only cast. They rely on `complete` to have turned a text such as '400' into the
  // number 400.
  const number = (key: string) => settings[key] as number;
  const text = (key: string) => settings[key] as string;
  const paddings = (element: string) => ({
    paddingTop: number(`${element}_padding_top`),
    paddingBottom: number(`${element}_padding_bottom`),
    paddingLeft: number(`${element}_padding_left`),
    paddingRight: number(`${element}_padding_right`),
  });

  // The state is the first part of the colour keys, as in `selected_focused_font_color`. Sizes,
  // paddings, borders and fonts have the same keys in all states, so an item keeps its
  // measurements when the focus moves and only its colours change.
  const itemIn = (state: 'default' | 'focused' | 'selected' | 'selected_focused') => ({
    item: {
      ...paddings('item'),
      backgroundColor: text(`${state}_item_background_color`),
      borderColor: text(`${state}_item_border_color`),
      borderWidth: number('item_border_thickness'),
      borderRadius: number('item_corner_radius'),
    },
    textContainer: {
      ...paddings('text'),
      backgroundColor: text(`${state}_text_background_color`),
      borderColor: text(`${state}_text_border_color`),
      borderWidth: number('text_border_thickness'),
      borderRadius: number('text_corner_radius'),
    },
    text: {
      color: text(`${state}_font_color`),
      fontFamily: text(`${LETTERS}_font_family`),
      fontSize: number(`${LETTERS}_font_size`),
      lineHeight: number(`${LETTERS}_line_height`),
      letterSpacing: number(`${LETTERS}_letter_spacing`),
    },
    underline: {
      borderColor: text(`${state}_underline_color`),
      borderBottomWidth: number('underline_thickness'),
      borderBottomLeftRadius: number('underline_corner_radius'),
      borderBottomRightRadius: number('underline_corner_radius'),
    },
  });

  // A width of 0 or '-5' is a valid number that the defaults don't replace, so the test for a
  // positive value is needed as well. The height below reaches from `y` to the lower edge of the
  // canvas: a position 100 lower makes the column 100 shorter.
  const width = number('screen_picker_width');
  return {
    width: width > 0 ? width : USUAL_WIDTH,
    x: number('screen_picker_x_position'),
    y: number('screen_picker_y_position'),
    height: TELEVISION_CANVAS.height - number('screen_picker_y_position'),
    gutter: number('screen_picker_vertical_gutter'),
    numberOfLines: number('number_of_lines'),
    textTransform: text('text_transform'),
    items: {
      default: itemIn('default'),
      focused: itemIn('focused'),
      selected: itemIn('selected'),
      selectedFocused: itemIn('selected_focused'),
    },
  };
}
export type ScreenPickerStyles = ReturnType<typeof getPickerStyles>;
