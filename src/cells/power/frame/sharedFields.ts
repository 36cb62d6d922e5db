import { upperFirst } from 'es-toolkit';
import type { ManifestField } from '../../../core/manifest/types';
import {
  ANDROID_FONT,
  COLOR,
  elementFields,
  enable,
  type FieldRows,
  IMAGE,
  IOS_FONT,
  NUMBER,
  SELECT,
  shownForOther,
  shownWith,
  TEXT,
} from '../../manifestFields';
import { icons } from './icons';
import { FLAVOURS, POSITIONS, RATIOS } from './options';

export const CLEAR = 'rgba(0, 0, 0, 0)';
export const WHITE = 'rgba(255, 255, 255, 1)';

export const MARGINS = [
  ['margin_top', NUMBER, 'Margin top', 0],
  ['margin_right', NUMBER, 'Margin right', 0],
  ['margin_bottom', NUMBER, 'Margin bottom', 0],
  ['margin_left', NUMBER, 'Margin left', 0],
] as const satisfies FieldRows;

export const PADDINGS = [
  ['padding_top', NUMBER, 'Padding top', 0],
  ['padding_right', NUMBER, 'Padding right', 0],
  ['padding_bottom', NUMBER, 'Padding bottom', 0],
  ['padding_left', NUMBER, 'Padding left', 0],
] as const satisfies FieldRows;

export const SHADOW = [
  ['elevation', NUMBER, 'Android elevation', 0],
  ['shadow_color', COLOR, 'iOS shadow color', CLEAR],
  ['shadow_opacity', NUMBER, 'iOS shadow opacity', 0], // in percent
  ['shadow_offset_width', NUMBER, 'iOS shadow offset width', 0],
  ['shadow_offset_height', NUMBER, 'iOS shadow offset height', 0],
  ['shadow_radius', NUMBER, 'iOS shadow radius', 0],
] as const satisfies FieldRows;

/** The entry's picture. */
export const PICTURE = [
  ['key', TEXT, 'Image key', 'image_base'],
  [
    'aspect_ratio',
    SELECT,
    'Image ratio',
    '16x9',
    { options: RATIOS, label_tooltip: 'Chose the aspect ratio for your images, 16x9 is default' },
  ],
  [
    'aspect_ratio_custom',
    TEXT,
    'Custom aspect ratio',
    undefined,
    {
      placeholder: '16x10',
      label_tooltip: "Enter a custom aspect ratio for the cell image like - '16x10'",
      ...shownForOther('assets/image_aspect_ratio'),
    },
  ],
  ['placeholder_color', COLOR, 'Placeholder color', 'rgba(36, 41, 54, 1)'],
] as const satisfies FieldRows;

/** Where something lies on the cell's picture. */
export const PLACE = [
  ['position', SELECT, 'Badge position', 'center', { options: POSITIONS }],
  ['width', NUMBER, 'Width', 44],
  ['height', NUMBER, 'Height', 44],
  ...MARGINS,
] as const satisfies FieldRows;

const LOCK_DATA_KEY = [
  [
    'data_key',
    TEXT,
    'Lock badge data key',
    'extensions.free',
    {
      placeholder: 'extensions.free',
      label_tooltip: [
        'Specify path to key that will determine whether the',
        'content should be locked or not. i.e.extensions.isFree, if true unlock.',
        'If the key does not exist in the entry, no badge will show',
      ].join(`\n${' '.repeat(15)}`),
    },
  ],
] as const satisfies FieldRows;

const [POSITION, ...SIZE] = PLACE;
export const LOCK_BADGE = [POSITION, ...LOCK_DATA_KEY, ...SIZE] as const;

const ACTION_IDENTIFIER = [
  [
    'identifier',
    TEXT,
    'Action plugin identifier',
    'local_storage_favourites_action',
    {
      placeholder: 'plugin_identifier',
      label_tooltip: "Action button requires an action plugin, please provide the plugin's id",
    },
  ],
] as const satisfies FieldRows;

const ACTION_LOOK = [
  [
    'asset_flavour',
    SELECT,
    'Action asset flavour',
    'flavour_1',
    {
      options: FLAVOURS,
      label_tooltip:
        'Some actions offer two flavours of assets in their configuration so the button appears nicely over different styles of background. This option lets you select the flavour you want to use',
    },
  ],
  ...PLACE,
] as const satisfies FieldRows;

export const ACTION = [...ACTION_IDENTIFIER, ...ACTION_LOOK] as const;

/** The runtime's box in the corner of the picture. */
export const RUNTIME_BOX = [
  ['padding_top', NUMBER, 'Padding top', 1],
  ['padding_right', NUMBER, 'Padding right', 4],
  ['padding_bottom', NUMBER, 'Padding bottom', 1],
  ['padding_left', NUMBER, 'Padding left', 4],
  ['background_color', COLOR, 'Background color', 'rgba(0, 0, 0, 0.9)'],
  ['corner_radius', NUMBER, 'Corner radius', 2],
  ['margin_right', NUMBER, 'Margin right', 10],
  ['margin_bottom', NUMBER, 'Margin Bottom', 10],
] as const satisfies FieldRows;

const selectFont = { placeholder: 'select font' };
export const RUNTIME_FONTS = [
  ['font_color', COLOR, 'Font color', WHITE],
  ['font_family_ios_font_selector', IOS_FONT, 'iOS Font Family', 'SFProText-Medium', selectFont],
  ['font_family_android_font_selector', ANDROID_FONT, 'Android Font Family', 'Roboto-Medium', selectFont],
] as const satisfies FieldRows;

export const RUNTIME = [
  ...RUNTIME_FONTS,
  ['font_size', NUMBER, 'Font size', 11],
  ['line_height', NUMBER, 'Line height', 14],
  ['android_letter_spacing', NUMBER, 'Android letter spacing', 0],
  ['ios_letter_spacing', NUMBER, 'iOS letter spacing', 0],
  ...RUNTIME_BOX,
] as const satisfies FieldRows;

/** Published without `rules`, as ever. */
const SIZES = /_(width|height|margin_\w+)$/;

const TYPES_WITH_BADGE = ['program', 'feed', 'link', 'article', 'channel', 'video'];

export const contentBadgeFields = (unruled = SIZES): ManifestField[] => [
  ...enable('content_badge', true),
  ...shownWith(
    'assets/content_badge_switch',
    [
      ...elementFields('', [
        ['static_badge', IMAGE, 'Static badge', null],
        ...TYPES_WITH_BADGE.map((type) => [`${type}_badge`, IMAGE, `${upperFirst(type)} badge`, ''] as const),
        ...[1, 2, 3].flatMap(
          (number) =>
            [
              [`content_type_custom_badge_${number}`, TEXT, `Custom content type ${number}`, ''],
              [`custom_badge_${number}`, IMAGE, `Custom badge ${number}`, ''],
            ] as const,
        ),
      ]),
      ...elementFields('content_badge', PLACE),
    ],
    unruled,
  ),
];

export const lockBadgeFields = (unruled = SIZES): ManifestField[] => [
  ...enable('lock_badge', false),
  ...shownWith(
    'assets/lock_badge_switch',
    [
      ...elementFields('', [
        [
          'locked_badge',
          IMAGE,
          'Locked badge',
          icons.locked,
          { label_tooltip: 'The lock badge will show when the data key is false' },
        ],
        [
          'unlocked_badge',
          IMAGE,
          'Unlocked badge',
          icons.unlocked,
          { label_tooltip: 'The unlock badge will show when the data key is true' },
        ],
      ]),
      ...elementFields('lock_badge', LOCK_BADGE, { position: 'top_left' }),
    ],
    unruled,
  ),
];

export const actionButtonFields = (): ManifestField[] => [
  ...enable('action', false),
  ...shownWith(
    'assets/action_switch',
    [
      ...elementFields('action', ACTION_IDENTIFIER),
      ...elementFields('', [
        ['selected_action_icon', IMAGE, 'Selected action icon', icons.favourite],
        ['unselected_action_icon', IMAGE, 'Unselected action icon', icons.notFavourite],
      ]),
      ...elementFields('action', ACTION_LOOK, { position: 'top_right' }),
    ],
    /_(flavour|width|height)$/,
  ),
];
