/*
 * Turns the settings of a text label into manifest fields, and supplies the list by which a
 * label's settings are read back. The fields come in two parts, so that each cell's own font
 * fields can stand between them. A cell first fixes its key part and hints, then asks for the
 * fields of each label by name and look. The look supplies the defaults, and the label's own
 * initial values come after it.
 */
import {
  changed,
  elementFields,
  enable,
  shownForOther,
  shownWith,
} from '../../../core/manifest/elementFields';
import { androidFont, colour, iosFont, number, select, text } from '../../../core/manifest/fields';
import type { ManifestField } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import { ALIGNMENTS, DATA_KEYS, TRANSFORMS } from './options';
import { MARGINS, PADDINGS, WHITE } from './sharedFields';

const NO_COLOR = 'rgba(255, 255, 255, 0)';

/**
 * Keys here lack the label's name, which is put in front later: `data_key` of `text_label_1`
 * becomes `text_label_1_data_key`.
 */
const LABEL_CONTENT = [
  select('data_key', 'Data key', 'title', { options: DATA_KEYS }),
  text('custom_data_key', 'Custom data key'),
  colour('font_color', 'Font color', WHITE),
  colour('font_color_focused', 'Focused Font color', WHITE),
] as const;

const LABEL_SHAPE = [
  number('font_size', 'Font size', 15),
  number('line_height', 'Line height', 20),
  number('android_letter_spacing', 'Android letter spacing', 0),
  number('ios_letter_spacing', 'iOS letter spacing', -0.4),
  select('text_alignment', 'Text alignment', 'left', { options: ALIGNMENTS }),
  select('text_transform', 'Text transform', 'default', { options: TRANSFORMS }),
  number('number_of_lines', 'Number of lines', 1),
  ...MARGINS,
  ...PADDINGS,
  colour('background_color', 'Background color', NO_COLOR),
  colour('background_color_focused', 'Focused background color', NO_COLOR),
  number('corner_radius', 'Corner radius', 0),
] as const;

/** A text label's settings without its fonts, because each cell has different keys for the fonts. */
export const LABEL = [...LABEL_CONTENT, ...LABEL_SHAPE] as const;

/**
 * Both colours get the same value, so focus doesn't change the text colour by default. Android
 * letter spacing isn't set here and stays at 0.
 */
const look = (data_key: string, color: string, size: number, lineHeight: number, spacing: number) => ({
  data_key,
  font_color: color,
  font_color_focused: color,
  font_size: size,
  line_height: lineHeight,
  ios_letter_spacing: spacing,
});

/** Default content and text styles for labels. */
export const looks = {
  section: { weight: 'Bold', ...look('extensions.section', 'rgba(4, 207, 153, 1)', 11, 14, -0.2) },
  title: { weight: 'Bold', ...look('title', WHITE, 15, 20, -0.4) },
  summary: { weight: 'Medium', ...look('summary', 'rgba(255, 255, 255, 0.8)', 13, 18, -0.4) },
} as const;

interface LabelOptions {
  readonly look: keyof typeof looks;
  readonly isOn?: boolean;
  /**
   * Defaults for this label alone, with keys that lack its name. They win over the look's values.
   */
  readonly initials?: Section;
}

interface LabelWording {
  /** The part of a font's key between the label's name and "ios_font_selector", such as "family_". */
  readonly fontKey: string;
  /**
   * Read by position, and both are strings, so the compiler won't notice if they are swapped.
   */
  readonly fontHints: readonly [ios: string, android: string];
  readonly dataKeyHint: string;
}

/** Returns a function that makes the fields of a label, with the keys and hints of one cell. */
export const labelFieldsWith =
  ({ fontKey, fontHints: [iosHint, androidHint], dataKeyHint }: LabelWording) =>
  (element: string, { look, isOn = true, initials }: LabelOptions): ManifestField[] => {
    // The weight is not a field. It only completes the font names: "Bold" gives `SFProText-Bold`
    // and `Roboto-Bold`.
    const { weight, ...settings } = looks[look];
    const fonts = [
      iosFont(`${fontKey}ios_font_selector`, 'iOS Font Family', `SFProText-${weight}`, {
        placeholder: iosHint,
      }),
      androidFont(`${fontKey}android_font_selector`, 'Android Font Family', `Roboto-${weight}`, {
        placeholder: androidHint,
      }),
    ] as const;
    // `initials` must be spread last, or the look would overwrite it.
    const fields = elementFields(element, [...LABEL_CONTENT, ...fonts, ...LABEL_SHAPE], {
      ...settings,
      ...initials,
    });

    // The keys below already contain the label's name, so the changes must use full keys.
    return [
      ...enable(element, isOn),
      ...shownWith(
        `styles/${element}_switch`,
        changed(fields, {
          [`${element}_data_key`]: { tooltip: dataKeyHint },
          [`${element}_custom_data_key`]: shownForOther(`styles/${element}_data_key`),
        }),
        /_(font_selector|corner_radius)$/,
      ),
    ];
  };
