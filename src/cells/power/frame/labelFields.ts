import type { ManifestField } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import {
  ANDROID_FONT,
  COLOR,
  changed,
  elementFields,
  enable,
  type FieldRows,
  IOS_FONT,
  NUMBER,
  SELECT,
  shownForOther,
  shownWith,
  TEXT,
} from '../../manifestFields';
import { ALIGNMENTS, DATA_KEYS, TRANSFORMS } from './options';
import { MARGINS, PADDINGS, WHITE } from './sharedFields';

const NO_COLOR = 'rgba(255, 255, 255, 0)';

const LABEL_CONTENT = [
  ['data_key', SELECT, 'Data key', 'title', { options: DATA_KEYS }],
  ['custom_data_key', TEXT, 'Custom data key'],
  ['font_color', COLOR, 'Font color', WHITE],
  ['font_color_focused', COLOR, 'Focused Font color', WHITE],
] as const satisfies FieldRows;

const LABEL_SHAPE = [
  ['font_size', NUMBER, 'Font size', 15],
  ['line_height', NUMBER, 'Line height', 20],
  ['android_letter_spacing', NUMBER, 'Android letter spacing', 0],
  ['ios_letter_spacing', NUMBER, 'iOS letter spacing', -0.4],
  ['text_alignment', SELECT, 'Text alignment', 'left', { options: ALIGNMENTS }],
  ['text_transform', SELECT, 'Text transform', 'default', { options: TRANSFORMS }],
  ['number_of_lines', NUMBER, 'Number of lines', 1],
  ...MARGINS,
  ...PADDINGS,
  ['background_color', COLOR, 'Background color', NO_COLOR],
  ['background_color_focused', COLOR, 'Focused background color', NO_COLOR],
  ['corner_radius', NUMBER, 'Corner radius', 0],
] as const satisfies FieldRows;

/** A text label's settings, but for its fonts: each cell has its own names for these. */
export const LABEL = [...LABEL_CONTENT, ...LABEL_SHAPE] as const;

const look = (data_key: string, color: string, size: number, lineHeight: number, spacing: number) => ({
  data_key,
  font_color: color,
  font_color_focused: color,
  font_size: size,
  line_height: lineHeight,
  ios_letter_spacing: spacing,
});

/** What a label shows, and how, unless the cell style says otherwise. */
export const looks = {
  section: { weight: 'Bold', ...look('extensions.section', 'rgba(4, 207, 153, 1)', 11, 14, -0.2) },
  title: { weight: 'Bold', ...look('title', WHITE, 15, 20, -0.4) },
  summary: { weight: 'Medium', ...look('summary', 'rgba(255, 255, 255, 0.8)', 13, 18, -0.4) },
} as const;

interface LabelOptions {
  readonly look: keyof typeof looks;
  readonly isOn?: boolean;
  readonly initials?: Section;
}

interface LabelWording {
  /** Stands between the label's name and the font selectors'. */
  readonly fontKey: string;
  readonly fontHints: readonly [ios: string, android: string];
  readonly dataKeyHint: string;
}

/** Makes the fields of one cell's labels. */
export const labelFieldsWith =
  ({ fontKey, fontHints: [iosHint, androidHint], dataKeyHint }: LabelWording) =>
  (element: string, { look, isOn = true, initials }: LabelOptions): ManifestField[] => {
    const { weight, ...settings } = looks[look];
    const fonts = [
      [
        `${fontKey}ios_font_selector`,
        IOS_FONT,
        'iOS Font Family',
        `SFProText-${weight}`,
        { placeholder: iosHint },
      ],
      [
        `${fontKey}android_font_selector`,
        ANDROID_FONT,
        'Android Font Family',
        `Roboto-${weight}`,
        { placeholder: androidHint },
      ],
    ] as const;
    const fields = elementFields(element, [...LABEL_CONTENT, ...fonts, ...LABEL_SHAPE], {
      ...settings,
      ...initials,
    });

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
