import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import type { ManifestField, ManifestFieldGroup } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import {
  ANDROID_FONT,
  COLOR,
  changed,
  elementFields,
  type FieldRow,
  type FieldRows,
  IMAGE,
  NUMBER,
  SWITCH,
  shownWith,
  TEXT,
} from '../../manifestFields';
import { lockBadgeFields, PICTURE } from '../../power/frame/sharedFields';

export const CLEAR = 'rgba(0, 0, 0, 0)';

/** Radii that may also be a share of the width. */
const PIXELS_OR_PERCENT = { label_tooltip: 'Please provide a number of pixels or % value' };
export const pixelsOrPercent = (suffix: string, label: string, initial: unknown): FieldRow => [
  suffix,
  TEXT,
  label,
  initial,
  PIXELS_OR_PERCENT,
];

/** The four sides: `sideRows('margin', 'Margin top')` gives the wording of the others too. */
export const sideRows = (kind: 'margin' | 'padding', isTitle: boolean, initials: Section = {}): FieldRows =>
  ['top', 'right', 'bottom', 'left'].map((side) => {
    const word = isTitle ? side.charAt(0).toUpperCase() + side.slice(1) : side;
    return [
      `${kind}_${side}`,
      NUMBER,
      `${kind === 'margin' ? 'Margin' : 'Padding'} ${word}`,
      initials[side] ?? 0,
    ];
  });

const STATE_WORDS = {
  default: '',
  focused: 'Focused ',
  selected: 'Selected ',
  focused_selected: 'Focused Selected ',
} as const;
export type Colors = Readonly<Partial<Record<keyof typeof STATE_WORDS, string>>>;

/** One colour for each state that the cell draws. */
export const colorRows = (name: string, label: string, colors: Colors): FieldRows =>
  Object.entries(colors).map(([state, color]) => [
    `${state === 'default' ? '' : `${state}_`}${name}_color`,
    COLOR,
    `${STATE_WORDS[state as keyof Colors]}${label}`,
    color,
  ]);

/** The lines above and below what they belong to. */
export const indicatorRows = (colors: Colors): FieldRows => [
  ...colorRows('indicator_top', 'Indicator Top Color', colors),
  ['indicator_top_size', NUMBER, 'Indicator Top Size', 0],
  ...colorRows('indicator_bottom', 'Indicator Bottom Color', colors),
  ['indicator_bottom_size', NUMBER, 'Indicator Bottom Size', '0'],
];

const RATIOS = ['1x1', '2x3', '3x2', '3x4', '4x1', '4x3', '8x3', '16x5', '16x9', 'other'];

/** The entry's picture, up to what lies over it. */
export const pictureFields = (more: FieldRows): ManifestField[] =>
  changed(
    elementFields('image', [
      ...PICTURE,
      ['placeholder_image', IMAGE, 'Placeholder image', ''],
      ['overlay', IMAGE, 'Overlay image', ''],
      ...more,
    ]),
    {
      image_aspect_ratio: {
        label: 'Image Ratio',
        options: RATIOS.map((value) => ({ text: value, value })),
      },
    },
  );

export const openGroup = (label: string, fields: readonly ManifestField[]): ManifestFieldGroup =>
  fieldsGroup(label, '', fields, false);

export const lockBadgeGroup = openGroup(
  'Lock badge',
  changed(lockBadgeFields(), {
    lock_badge_width: { initial_value: 60 },
    lock_badge_height: { initial_value: 60 },
  }),
);

const RUNTIME_FONTS = [
  ['android', 'Android', ANDROID_FONT, 'Roboto-Medium'],
  ['tvos', 'tvOS', 'tvos_font_selector', 'SFProText-Medium'],
  ['samsung', 'Samsung', 'samsung_font_selector', 'SamsungOne-600'],
  ['lg', 'LG', 'lg_tv_font_selector', 'Miso-Regular'],
] as const;

interface RuntimeLook {
  readonly size: number;
  readonly lineHeight: number;
  readonly tvosSpacing: number;
  /** Above and below the text. */
  readonly padding: number;
  readonly radius: FieldRow;
}

export const largeRuntime: RuntimeLook = {
  size: 18,
  lineHeight: 24,
  tvosSpacing: 0,
  padding: 2,
  radius: ['corner_radius', NUMBER, 'Corner Radius', 2],
};
export const smallRuntime: RuntimeLook = {
  size: 16,
  lineHeight: 18,
  tvosSpacing: -0.4,
  padding: 4,
  radius: pixelsOrPercent('corner_radius', 'Corner Radius', 2),
};

/** The entry's duration, in the corner of the picture. */
export function runtimeGroup({ size, lineHeight, tvosSpacing, padding, radius }: RuntimeLook) {
  const letters = RUNTIME_FONTS.flatMap<FieldRow>(([platform, name, fontType, family]) => [
    [`${platform}_font_size`, NUMBER, `${name} Font Size`, size],
    [`${platform}_letter_spacing`, NUMBER, `${name} Letter Spacing`, platform === 'tvos' ? tvosSpacing : 0],
    [`${platform}_line_height`, NUMBER, `${name} Line height`, lineHeight],
    [`${platform}_font_family`, fontType, `${name} Font Family`, family],
  ]);
  return openGroup('Runtime label', [
    ...elementFields('runtime_label', [['enable', SWITCH, 'Enable', false]]),
    ...shownWith(
      'styles/runtime_label_enable',
      elementFields('runtime_label', [
        ['font_color', COLOR, 'Font Color', 'rgba(239, 239, 239, 1)'],
        ...letters,
        ...sideRows('padding', true, { top: padding, right: 6, bottom: padding, left: 6 }),
        ['background_color', COLOR, 'Background Color', 'rgba(0, 0, 0, 0.9)'],
        radius,
        ['margin_right', NUMBER, 'Margin Right', 14],
        ['margin_bottom', NUMBER, 'Margin Bottom', 14],
      ]),
    ),
  ]);
}
