/*
 * Expands one compact text style into separate fields for Android and iOS. Size and line height
 * are given once and used for both systems, whereas letter spacing starts at 0 on Android and
 * takes the style's value on iOS.
 */
import { compact } from 'es-toolkit';
import { TEXT_TRANSFORMS } from '../cellLabelRows';
import { titledFields } from '../elementFields';
import { androidFont, colour, iosFont, number, select } from '../fields';
import type { ManifestField } from '../types';

/** One text style of the phone's player. */
interface TextStyle {
  readonly weight: 'Bold' | 'Medium' | 'Regular';
  readonly color?: string;
  readonly size: number;
  readonly lineHeight: number;
  readonly letterSpacingIos: number;
  /**
   * Leaving this or `numberOfLines` undefined omits the field; 0 keeps it.
   */
  readonly marginBottom?: number;
  readonly numberOfLines?: number;
  readonly hasTransform?: boolean;
}

const WHITE = 'rgba(255, 255, 255, 1)';
/**
 * Bold differs between the systems: it gives `Roboto-Bold` on Android but `SFProText-Semibold` on
 * iOS.
 */
const IOS_WEIGHTS = { Bold: 'Semibold', Medium: 'Medium', Regular: 'Regular' };

const LINES_TOOLTIP = {
  label_tooltip:
    "Select the number of lines for the docked player's title (maximum of 2 if subtitle is turned off)",
};

/** The font, colour and size fields of a text. The fields in `afterColour` follow the colour. */
export function textFields(
  prefix: string,
  { weight, color = WHITE, size, lineHeight, letterSpacingIos, ...style }: TextStyle,
  attributes: object,
  afterColour: readonly ManifestField[] = [],
): ManifestField[] {
  // `compact` removes the false or undefined results of the optional entries. Margin and line
  // count are compared with undefined, so that the docked title's margin of 0 isn't lost.
  const fields: readonly ManifestField[] = compact([
    androidFont('font_android', 'Font Android', `Roboto-${weight}`),
    iosFont('font_ios', 'Font Ios', `SFProText-${IOS_WEIGHTS[weight]}`),
    colour('color', 'Color', color),
    ...afterColour,
    number('fontsize_android', 'Fontsize Android', size),
    number('fontsize_ios', 'Fontsize Ios', size),
    number('lineheight_android', 'Lineheight Android', lineHeight),
    number('lineheight_ios', 'Lineheight Ios', lineHeight),
    number('letterspacing_android', 'Letterspacing Android', 0),
    number('letterspacing_ios', 'Letterspacing Ios', letterSpacingIos),
    style.marginBottom !== undefined && number('margin_bottom', 'Margin Bottom', style.marginBottom),
    style.numberOfLines !== undefined &&
      number('number_of_lines', 'Number Of Lines', style.numberOfLines, LINES_TOOLTIP),
    style.hasTransform && select('text_transform', 'Text Transform', 'default', { options: TEXT_TRANSFORMS }),
  ]);
  // The field is spread last, so its own attributes win over the shared ones.
  return titledFields(prefix, fields).map((field) => ({ ...attributes, ...field }));
}
