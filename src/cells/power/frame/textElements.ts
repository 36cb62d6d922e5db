import { elementSettings } from '../../../core/manifest/elementFields';
import type { Settings } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import { platformSelect } from '../../../core/utils/platform';
import { getKeyForLabel } from '../../engine/cellUtils';
import type { CellElement, CellState, ElementStyle } from '../../engine/types';
import { mapSelfAlignment, margins, paddings } from './boxStyles';
import { LABEL } from './labelFields';
import { RUNTIME } from './sharedFields';
import { ifElseFocused } from './states';

/** The two parts of a label: the style of its box and the text inside the box. */
export interface LabelParts {
  readonly box: ElementStyle;
  readonly text: CellElement;
}

/** Builds a label. `fontKey` is the part of a font's key after the label's name, such as "family_". */
export function labelParts(
  settings: Section,
  state: CellState,
  element: string,
  fontKey: string,
): LabelParts {
  const label = elementSettings(settings, element, LABEL);

  return {
    box: {
      alignSelf: mapSelfAlignment(label.text_alignment),
      ...margins(label),
      ...paddings(label),
      backgroundColor: ifElseFocused(state, label.background_color_focused, label.background_color),
      borderRadius: label.corner_radius,
    },
    text: entryText(label, {
      color: ifElseFocused(state, label.font_color_focused, label.font_color),
      ...letters(label, settings, `${element}_${fontKey}`),
    }),
  };
}

/** A text element that shows the entry's value under the label's data key. */
export const entryText = (
  label: Pick<
    Settings<typeof LABEL>,
    'data_key' | 'custom_data_key' | 'text_alignment' | 'text_transform' | 'number_of_lines'
  >,
  style: ElementStyle,
): CellElement => ({
  type: 'Text',
  style: { textAlign: label.text_alignment, ...style },
  data: [labelMapping(getKeyForLabel(label.data_key, label.custom_data_key))],
  additionalProps: { numberOfLines: label.number_of_lines, transformText: label.text_transform },
});

export const runtimeLetters = (settings: Section): ElementStyle =>
  letters(elementSettings(settings, 'runtime', RUNTIME), settings, 'runtime_font_family_');

/**
 * Reads the label from the entry. An empty path gives an empty text, because "path" would return the entry.
 */
const labelMapping = (path: readonly string[]) =>
  path.length > 0
    ? ({ func: 'path', args: path, propName: 'label' } as const)
    : { func: () => '', propName: 'label' };

type Letters = Pick<
  Settings<typeof LABEL>,
  'font_size' | 'line_height' | 'ios_letter_spacing' | 'android_letter_spacing'
>;

function letters(element: Letters, settings: Section, fontPrefix: string): ElementStyle {
  return {
    fontSize: element.font_size,
    lineHeight: element.line_height,
    letterSpacing: platformSelect({
      ios: element.ios_letter_spacing,
      android: element.android_letter_spacing,
    }),
    fontFamily: platformSelect({
      ios: settings[`${fontPrefix}ios_font_selector`],
      android: settings[`${fontPrefix}android_font_selector`],
    }),
  };
}
