/*
 * Builds the settings fields and groups that manifests of television cells can have in common.
 * Small helpers make fields whose keys are only suffixes, and `elementFields` puts the element's
 * name in front of them, as in `image_overlay`. Conditions, overrides and the view code use the
 * full keys, so a renamed suffix must be changed there as well. The groups are then put together
 * with `openGroup`.
 */
import { changed, elementFields, shownWith } from '../../../core/manifest/elementFields';
import { colour, field, number, picture, text, toggle } from '../../../core/manifest/fields';
import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import type { ManifestField, ManifestFieldGroup } from '../../../core/manifest/types';
import type { Section } from '../../../core/types/configuration';
import { lockBadgeFields, PICTURE } from '../../power/frame/sharedFields';

export const CLEAR = 'rgba(0, 0, 0, 0)';

const PIXELS_OR_PERCENT = { label_tooltip: 'Please provide a number of pixels or % value' };
/**
 * A text field rather than a number field, because the value may carry a % sign.
 */
export const pixelsOrPercent = (suffix: string, label: string, initial: unknown): ManifestField =>
  text(suffix, label, initial, PIXELS_OR_PERCENT);

/** Margins or paddings for the four sides. `isTitle` writes the side with a capital letter: "Margin Top". */
export const sideFields = (
  kind: 'margin' | 'padding',
  isTitle: boolean,
  initials: Section = {},
): readonly ManifestField[] =>
  ['top', 'right', 'bottom', 'left'].map((side) => {
    const word = isTitle ? side.charAt(0).toUpperCase() + side.slice(1) : side;
    // A side that is missing in `initials` starts at 0. For `top` with the initial value 2, the
    // key is `padding_top` and the value 2.
    return number(
      `${kind}_${side}`,
      `${kind === 'margin' ? 'Margin' : 'Padding'} ${word}`,
      initials[side] ?? 0,
    );
  });

/**
 * The keys have two uses: they select the word before the label and become the prefix of the
 * setting's key. With `focused_selected` and the name `indicator_top`, the key ends up as
 * `focused_selected_indicator_top_color`, while `default` adds neither prefix nor word.
 */
const STATE_WORDS = {
  default: '',
  focused: 'Focused ',
  selected: 'Selected ',
  focused_selected: 'Focused Selected ',
} as const;
/**
 * A state that is left out gets no field, and the fields follow the order of the entries in the
 * object.
 */
export type Colors = Readonly<Partial<Record<keyof typeof STATE_WORDS, string>>>;

/** A colour field for each state in `colors`. */
export const colorFields = (name: string, label: string, colors: Colors): readonly ManifestField[] =>
  Object.entries(colors).map(([state, color]) =>
    colour(
      `${state === 'default' ? '' : `${state}_`}${name}_color`,
      `${STATE_WORDS[state as keyof Colors]}${label}`,
      color,
    ),
  );

/** Settings of the coloured lines above and below an element. */
export const indicatorFields = (colors: Colors): readonly ManifestField[] => [
  ...colorFields('indicator_top', 'Indicator Top Color', colors),
  number('indicator_top_size', 'Indicator Top Size', 0),
  ...colorFields('indicator_bottom', 'Indicator Bottom Color', colors),
  number('indicator_bottom_size', 'Indicator Bottom Size', '0'),
];

/**
 * Each value is also the text of its option. This list replaces the options that the aspect ratio
 * field of `PICTURE` has.
 */
const RATIOS = ['1x1', '2x3', '3x2', '3x4', '4x1', '4x3', '8x3', '16x5', '16x9', 'other'];

/** Settings of the entry's picture, its placeholder and its overlay, followed by further settings. */
export const pictureFields = (more: readonly ManifestField[]): ManifestField[] =>
  changed(
    elementFields('image', [
      ...PICTURE,
      picture('placeholder_image', 'Placeholder image', ''),
      picture('overlay', 'Overlay image', ''),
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

/**
 * Built once when the module loads, so every manifest that uses it shares the same object. The
 * overrides are found by full key.
 */
export const lockBadgeGroup = openGroup(
  'Lock badge',
  changed(lockBadgeFields(), {
    lock_badge_width: { initial_value: 60 },
    lock_badge_height: { initial_value: 60 },
  }),
);

/**
 * Key prefix, name in the labels, type of the font field and initial font family. The type is
 * spelled out because it does not follow from the prefix: `lg` goes with `lg_tv_font_selector`.
 */
const RUNTIME_FONTS = [
  ['android', 'Android', 'android_font_selector', 'Roboto-Medium'],
  ['tvos', 'tvOS', 'tvos_font_selector', 'SFProText-Medium'],
  ['samsung', 'Samsung', 'samsung_font_selector', 'SamsungOne-600'],
  ['lg', 'LG', 'lg_tv_font_selector', 'Miso-Regular'],
] as const;

interface RuntimeLook {
  readonly size: number;
  readonly lineHeight: number;
  /**
   * Used for tvOS alone; the other platforms start with a letter spacing of 0.
   */
  readonly tvosSpacing: number;
  /** The padding above and below the text. */
  readonly padding: number;
  /**
   * A complete field instead of a number, because one look takes plain numbers and the other also
   * takes percentages.
   */
  readonly radius: ManifestField;
}

/**
 * Line height and paddings give a label 24 + 2 + 2 = 28 high.
 */
export const largeRuntime: RuntimeLook = {
  size: 18,
  lineHeight: 24,
  tvosSpacing: 0,
  padding: 2,
  radius: number('corner_radius', 'Corner Radius', 2),
};
/**
 * Lower than the large look in spite of its larger paddings: 18 + 4 + 4 = 26.
 */
export const smallRuntime: RuntimeLook = {
  size: 16,
  lineHeight: 18,
  tvosSpacing: -0.4,
  padding: 4,
  radius: pixelsOrPercent('corner_radius', 'Corner Radius', 2),
};

/** Settings of the entry's duration, which is shown in the corner of the picture. */
export function runtimeGroup({ size, lineHeight, tvosSpacing, padding, radius }: RuntimeLook) {
  // Four fields for each platform, 16 in all, grouped by platform.
  const letters = RUNTIME_FONTS.flatMap(([platform, name, fontType, family]) => [
    number(`${platform}_font_size`, `${name} Font Size`, size),
    number(`${platform}_letter_spacing`, `${name} Letter Spacing`, platform === 'tvos' ? tvosSpacing : 0),
    number(`${platform}_line_height`, `${name} Line height`, lineHeight),
    field(fontType)(`${platform}_font_family`, `${name} Font Family`, family),
  ]);
  // The toggle stays outside `shownWith`, since the other fields depend on it and it would
  // otherwise hide itself. The path in the condition must match the key that the toggle gets here,
  // `runtime_label_enable`, which `badges` also reads.
  return openGroup('Runtime label', [
    ...elementFields('runtime_label', [toggle('enable', 'Enable', false)]),
    ...shownWith(
      'styles/runtime_label_enable',
      elementFields('runtime_label', [
        colour('font_color', 'Font Color', 'rgba(239, 239, 239, 1)'),
        ...letters,
        ...sideFields('padding', true, { top: padding, right: 6, bottom: padding, left: 6 }),
        colour('background_color', 'Background Color', 'rgba(0, 0, 0, 0.9)'),
        radius,
        number('margin_right', 'Margin Right', 14),
        number('margin_bottom', 'Margin Bottom', 14),
      ]),
    ),
  ]);
}
