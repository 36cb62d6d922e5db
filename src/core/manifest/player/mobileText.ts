import { TEXT_TRANSFORMS } from '../cellLabelRows';
import { COLOUR, type FieldRow, NUMBER } from './rows';

/** One text style of the phone's player. */
interface TextStyle {
  readonly weight: 'Bold' | 'Medium' | 'Regular';
  readonly colour?: string;
  readonly size: number;
  readonly lineHeight: number;
  readonly letterSpacingIos: number;
  readonly marginBottom?: number;
  readonly numberOfLines?: number;
  readonly hasTransform?: boolean;
}

const WHITE = 'rgba(255, 255, 255, 1)';
const IOS_WEIGHTS = { Bold: 'Semibold', Medium: 'Medium', Regular: 'Regular' };

const LINES_TOOLTIP = {
  label_tooltip:
    "Select the number of lines for the docked player's title (maximum of 2 if subtitle is turned off)",
};

/** The font, the colour (followed by rows of the caller's) and the measures of a text. */
export function textRows(
  prefix: string,
  style: TextStyle,
  attributes: object,
  afterColour: readonly FieldRow[] = [],
): FieldRow[] {
  const { weight, colour = WHITE, size, lineHeight, letterSpacingIos } = style;
  const rows: FieldRow[] = [
    [`${prefix}_font_android`, 'android_font_selector', `Roboto-${weight}`, attributes],
    [`${prefix}_font_ios`, 'ios_font_selector', `SFProText-${IOS_WEIGHTS[weight]}`, attributes],
    [`${prefix}_color`, COLOUR, colour, attributes],
    ...afterColour,
    [`${prefix}_fontsize_android`, NUMBER, size, attributes],
    [`${prefix}_fontsize_ios`, NUMBER, size, attributes],
    [`${prefix}_lineheight_android`, NUMBER, lineHeight, attributes],
    [`${prefix}_lineheight_ios`, NUMBER, lineHeight, attributes],
    [`${prefix}_letterspacing_android`, NUMBER, 0, attributes],
    [`${prefix}_letterspacing_ios`, NUMBER, letterSpacingIos, attributes],
  ];
  if (style.marginBottom !== undefined) {
    rows.push([`${prefix}_margin_bottom`, NUMBER, style.marginBottom, attributes]);
  }
  if (style.numberOfLines !== undefined) {
    rows.push([
      `${prefix}_number_of_lines`,
      NUMBER,
      style.numberOfLines,
      { ...attributes, ...LINES_TOOLTIP },
    ]);
  }
  if (style.hasTransform) {
    rows.push([`${prefix}_text_transform`, 'select', 'default', { ...attributes, options: TEXT_TRANSFORMS }]);
  }
  return rows;
}
