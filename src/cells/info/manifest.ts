import type { Manifest, ManifestField, ManifestFieldGroup } from '../../core/manifest/types';
import { isForMobile, MINIMUM_SDK, PUBLISHED, targetsOf } from '../../core/plugins/publishedFor';
import {
  COLOR,
  elementFields,
  enable,
  type FieldRow,
  NUMBER,
  shownForOther,
  shownWith,
} from '../manifestFields';

/** The header cell's settings. Televisions have no button, and fonts of their own. */
export function infoCellManifest({
  platform = PUBLISHED.android.platform,
  version,
}: {
  platform?: string;
  version: string;
}) {
  const isMobile = isForMobile(platform);
  return {
    identifier: isMobile ? 'cell_info_mobile' : 'cell_info_tv',
    name: isMobile ? 'Group Info Cell' : 'Group Info Cell TV',
    description:
      "The header of a group: the group's title, with an image and a button where the style has them.",
    dependency_name: 'cell-info',
    type: 'cell_builder',
    targets: targetsOf(platform),
    platform,
    min_vetto_sdk: MINIMUM_SDK[platform],
    manifest_version: version,
    dependency_version: version,
    ui_builder_support: true,
    ui_frameworks: ['lumeno'],
    api: {},
    screenshots: [],
    general: { fields: [] },
    assets: { fields: [badge] },
    styles: {
      fields: isMobile
        ? [cell(MOBILE_CELL), title(MOBILE_FONTS, null), buttonElement, buttonText, buttonIcon]
        : [cell(TV_CELL), title(TV_FONTS, 0)],
    },
  } satisfies Manifest;
}

const CLEAR = 'rgba(255, 255, 255, 0)';
const SIDES = ['top', 'right', 'bottom', 'left'] as const;

const VERTICAL_POSITIONS = {
  options: [
    { text: 'Top', value: 'flex-start' },
    { text: 'Middle', value: 'center' },
    { text: 'Bottom', value: 'flex-end' },
  ],
};
const TRANSFORMS = { options: ['default', 'uppercase', 'lowercase', 'capitalize'] };
const ALIGNMENTS = { options: ['left', 'right', 'center'] };
const RATIOS = {
  options: ['1x1', '2x3', '3x2', '3x4', '4x3', '16x9'],
  label_tooltip: 'The default ratio is 1x1',
};

/** Four margins or paddings; the initial values stand in the order of `SIDES`, or one serves all. */
const spacing = (name: 'margin' | 'padding', initial: unknown): readonly FieldRow[] =>
  SIDES.map((side, index) => [
    `${name}_${side}`,
    NUMBER,
    `${name === 'margin' ? 'Margin' : 'Padding'} ${side}`,
    Array.isArray(initial) ? initial[index] : initial,
  ]);

const group = (
  label: string,
  folded: boolean,
  items: readonly ManifestField[],
  extra: object = {},
): ManifestFieldGroup => ({ group: true, label, tooltip: '', folded, fields: items, ...extra });

const badge = group('Badge asset', true, [
  ...enable('badge_asset', false),
  ...shownWith(
    ['assets/badge_asset_switch'],
    [
      { key: 'badge_asset', type: 'uploader', label: 'Asset', initial_value: '' },
      { key: 'asset_aspect_ratio', type: 'select', label: 'Aspect ratio', initial_value: '1x1', ...RATIOS },
      ...elementFields('badge', [
        ['asset_width', NUMBER, 'Width', 44],
        ['asset_height', NUMBER, 'Height', 44],
        ['asset_corner_radius', NUMBER, 'Corner radius', null],
        ['vertical_position', 'select', 'Vertical Position', 'center', VERTICAL_POSITIONS],
      ]),
      ...elementFields('badge_asset', spacing('margin', [null, 10, null, 0])),
    ],
  ),
]);

interface CellSpacing {
  readonly padding: readonly unknown[];
  readonly margin: readonly [top: unknown, bottom: unknown];
  readonly border: unknown;
}
const MOBILE_CELL: CellSpacing = { padding: ['16', null, '16', null], margin: [null, null], border: null };
const TV_CELL: CellSpacing = { padding: [0, 90, 0, 90], margin: [0, 40], border: 0 };

const cell = ({ padding, margin, border }: CellSpacing) =>
  group(
    'Cell',
    false,
    elementFields('group_info', [
      ['background_color', COLOR, 'Background color', CLEAR],
      ...spacing('padding', padding),
      ['margin_top', NUMBER, 'Margin top', margin[0]],
      ['margin_bottom', NUMBER, 'Margin bottom', margin[1]],
      ['border_top_color', COLOR, 'Border top color', CLEAR],
      ['border_top_thickness', NUMBER, 'Border top thickness', border],
      ['border_bottom_color', COLOR, 'Border bottom color', CLEAR],
      ['border_bottom_thickness', NUMBER, 'Border bottom thickness', border],
    ]),
  );

interface Font {
  readonly platform: string;
  readonly label: string;
  readonly selector: string;
  readonly family: string;
  readonly size: number;
  readonly lineHeight: number;
  readonly spacing: number | null;
}

const font = (
  platform: string,
  label: string,
  family: string,
  [size, lineHeight, spacing]: readonly [number, number, number | null],
  selector = `${platform}_font_selector`,
): Font => ({ platform, label, selector, family, size, lineHeight, spacing });

const MOBILE_FONTS = [
  font('ios', 'iOS', 'SFProDisplay-Heavy', [22, 28, -0.4]),
  font('android', 'Android', 'Roboto-Bold', [22, 28, null]),
];
const BUTTON_FONTS = [
  font('ios', 'iOS', 'SFProText-SemiBold', [13, 24, -0.4]),
  font('android', 'Android', 'Roboto-Medium', [13, 24, null]),
];
const TV_FONTS = [
  font('tvos', 'tvOS', 'SFProDisplay-Bold', [40, 60, -0.6]),
  font('android', 'Android', 'Roboto-Bold', [40, 60, 0]),
  font('lg_tv', 'LG TV', 'Miso-Bold', [40, 60, 0]),
  font('samsung_tv', 'Samsung TV', 'SamsungOne-800', [40, 60, 0], 'samsung_font_selector'),
];

const typography = (fonts: readonly Font[]): readonly FieldRow[] => [
  ...fonts.map(
    ({ platform, label, selector, family }): FieldRow => [
      `family_${platform}_font_selector`,
      selector,
      `${label} Font Family`,
      family,
      { placeholder: `Select ${label} Font` },
    ],
  ),
  ...fonts.map((f): FieldRow => [`${f.platform}_font_size`, NUMBER, `${f.label} font size`, f.size]),
  ...fonts.map(
    (f): FieldRow => [`${f.platform}_line_height`, NUMBER, `${f.label} Line height`, f.lineHeight],
  ),
  ...fonts.map(
    (f): FieldRow => [`${f.platform}_letter_spacing`, NUMBER, `${f.label} Letter spacing`, f.spacing],
  ),
];

const title = (fonts: readonly Font[], margin: number | null) =>
  group('Title text label', false, [
    ...enable('title_text', true),
    ...shownWith(
      ['styles/title_text_switch'],
      elementFields('title_text', [
        [
          'data_key',
          'select',
          'Data key',
          'title',
          {
            options: [{ text: 'feed title', value: 'title' }, 'other'],
            label_tooltip: 'The key of the feed to show',
          },
        ],
        [
          'custom_data_key',
          'text_input',
          'Custom data key',
          undefined,
          shownForOther('styles/title_text_data_key'),
        ],
        ['font_color', COLOR, 'Font color', 'rgba(255, 255, 255, 1)'],
        ...typography(fonts),
        ['alignment', 'select', 'Text alignment', 'left', ALIGNMENTS],
        ['transform', 'select', 'Text transform', 'default', TRANSFORMS],
        ['number_of_lines', NUMBER, 'Number of lines', 1],
        ...spacing('margin', margin),
      ]),
    ),
  ]);

const BUTTON_SWITCH = 'styles/button_element_switch';
const shownWhile = {
  rules: 'conditional',
  conditional_fields: [{ key: BUTTON_SWITCH, condition_value: true }],
};

const buttonElement = group('Button Element', false, [
  ...enable('button_element', true),
  ...shownWith(
    [BUTTON_SWITCH],
    elementFields('button_element', [
      ['vertical_position', 'select', 'Vertical Position', 'center', VERTICAL_POSITIONS],
      ['background_color', COLOR, 'Background color', CLEAR],
      ['corner_radius', NUMBER, 'Corner radius', null],
      ['border_color', COLOR, 'Border color', CLEAR],
      ['border_thickness', NUMBER, 'Border thickness', null],
      ...spacing('padding', null),
      ...spacing('margin', [null, null, null, 16]),
    ]),
  ),
]);

const buttonText = group(
  'Button text label',
  false,
  [
    ...shownWith([BUTTON_SWITCH], enable('button_text', true)),
    ...shownWith(
      ['styles/button_text_switch', BUTTON_SWITCH],
      elementFields('button_text', [
        [
          'key',
          'select',
          'Data key',
          'More',
          {
            options: ['More', 'other'],
            placeholder: 'More',
            label_tooltip: "The entry's key of the button's text, or the text itself, such as More or Series",
          },
        ],
        [
          'custom_data_key',
          'text_input',
          'Custom data key',
          undefined,
          shownForOther('styles/button_text_key'),
        ],
        ['font_color', COLOR, 'Font color', 'rgba(4, 207, 153, 1)'],
        ...typography(BUTTON_FONTS),
        ['transform', 'select', 'Text transform', 'default', TRANSFORMS],
        ...spacing('margin', null),
      ]),
    ),
  ],
  { conditional_fields: shownWhile.conditional_fields },
);

const buttonIcon = group(
  'Button icon',
  false,
  [
    ...shownWith([BUTTON_SWITCH], enable('button_icon', true)),
    ...shownWith(
      ['styles/button_icon_switch', BUTTON_SWITCH],
      elementFields('button_icon', [
        ['asset', 'uploader', 'Asset', ''],
        ['width', NUMBER, 'Width', 24],
        ['height', NUMBER, 'Height', 24],
      ]),
    ),
  ],
  shownWhile,
);
