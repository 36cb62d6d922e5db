/*
 * Holds the field lists that several elements of a cell share, and builds the complete fields of
 * the content badge, the lock badge and the action button. The lists have short keys without an
 * element's name, so one list can serve several elements. The builders add the name, put a switch
 * in front and tie the other fields to that switch. The same lists also serve to read settings
 * back, so a changed key affects both publishing and reading.
 */
import { upperFirst } from 'es-toolkit';
import { elementFields, enable, shownForOther, shownWith, sides } from '../../../core/manifest/elementFields';
import { androidFont, colour, iosFont, number, picture, select, text } from '../../../core/manifest/fields';
import type { ManifestField } from '../../../core/manifest/types';
import { icons } from './icons';
import { FLAVOURS, POSITIONS, RATIOS } from './options';

export const CLEAR = 'rgba(0, 0, 0, 0)';
export const WHITE = 'rgba(255, 255, 255, 1)';

/**
 * Zero is the default for the sides, here and in `PADDINGS`.
 */
export const MARGINS = sides('margin', 0);

export const PADDINGS = sides('padding', 0);

/**
 * The default colour is clear and the opacity is 0, so no iOS shadow shows until both are set.
 */
export const SHADOW = [
  number('elevation', 'Android elevation', 0),
  colour('shadow_color', 'iOS shadow color', CLEAR),
  number('shadow_opacity', 'iOS shadow opacity', 0), // in percent
  number('shadow_offset_width', 'iOS shadow offset width', 0),
  number('shadow_offset_height', 'iOS shadow offset height', 0),
  number('shadow_radius', 'iOS shadow radius', 0),
] as const;

/** Settings of the entry's picture. */
export const PICTURE = [
  text('key', 'Image key', 'image_base'),
  select('aspect_ratio', 'Image ratio', '16x9', {
    options: RATIOS,
    label_tooltip: 'Chose the aspect ratio for your images, 16x9 is default',
  }),
  text('aspect_ratio_custom', 'Custom aspect ratio', undefined, {
    placeholder: '16x10',
    label_tooltip: "Enter a custom aspect ratio for the cell image like - '16x10'",
    ...shownForOther('assets/image_aspect_ratio'),
  }),
  colour('placeholder_color', 'Placeholder color', 'rgba(36, 41, 54, 1)'),
] as const;

/** Position and size of an element on the cell's picture. */
export const PLACE = [
  select('position', 'Badge position', 'center', { options: POSITIONS }),
  number('width', 'Width', 44),
  number('height', 'Height', 44),
  ...MARGINS,
] as const;

/**
 * Kept apart from `PLACE` because it is published between the position and the size.
 */
const LOCK_DATA_KEY = [
  text('data_key', 'Lock badge data key', 'extensions.free', {
    placeholder: 'extensions.free',
    label_tooltip: [
      'Specify path to key that will determine whether the',
      'content should be locked or not. i.e.extensions.isFree, if true unlock.',
      'If the key does not exist in the entry, no badge will show',
    ].join(`\n${' '.repeat(15)}`),
  }),
] as const;

/**
 * Relies on the position being the first entry of `PLACE`. If another field came first, that field
 * would move ahead of the data key instead.
 */
const [POSITION, ...SIZE] = PLACE;
export const LOCK_BADGE = [POSITION, ...LOCK_DATA_KEY, ...SIZE] as const;

/**
 * Separate from `ACTION_LOOK` because `actionButtonFields` publishes the two icons between them.
 */
const ACTION_IDENTIFIER = [
  text('identifier', 'Action plugin identifier', 'local_storage_favourites_action', {
    placeholder: 'plugin_identifier',
    label_tooltip: "Action button requires an action plugin, please provide the plugin's id",
  }),
] as const;

const ACTION_LOOK = [
  select('asset_flavour', 'Action asset flavour', 'flavour_1', {
    options: FLAVOURS,
    label_tooltip:
      'Some actions offer two flavours of assets in their configuration so the button appears nicely over different styles of background. This option lets you select the flavour you want to use',
  }),
  ...PLACE,
] as const;

/**
 * The action's settings in one list, without the icons, whose keys don't start with `action_`.
 */
export const ACTION = [...ACTION_IDENTIFIER, ...ACTION_LOOK] as const;

/** Settings of the box around the duration, in the corner of the picture. */
export const RUNTIME_BOX = [
  number('padding_top', 'Padding top', 1),
  number('padding_right', 'Padding right', 4),
  number('padding_bottom', 'Padding bottom', 1),
  number('padding_left', 'Padding left', 4),
  colour('background_color', 'Background color', 'rgba(0, 0, 0, 0.9)'),
  number('corner_radius', 'Corner radius', 2),
  number('margin_right', 'Margin right', 10),
  number('margin_bottom', 'Margin Bottom', 10),
] as const;

const selectFont = { placeholder: 'select font' };
/**
 * With the name `runtime` in front, the first font key is `runtime_font_family_ios_font_selector`.
 * `runtimeLetters` builds the same key from a fixed prefix, so the two must change together.
 */
export const RUNTIME_FONTS = [
  colour('font_color', 'Font color', WHITE),
  iosFont('font_family_ios_font_selector', 'iOS Font Family', 'SFProText-Medium', selectFont),
  androidFont('font_family_android_font_selector', 'Android Font Family', 'Roboto-Medium', selectFont),
] as const;

/**
 * `runtimeLetters` reads the sizes and spacings through this list.
 */
export const RUNTIME = [
  ...RUNTIME_FONTS,
  number('font_size', 'Font size', 11),
  number('line_height', 'Line height', 14),
  number('android_letter_spacing', 'Android letter spacing', 0),
  number('ios_letter_spacing', 'iOS letter spacing', 0),
  ...RUNTIME_BOX,
] as const;

/** Keys of sizes and margins. Their fields are published without `rules`. */
const SIZES = /_(width|height|margin_\w+)$/;

/**
 * Each type gives one picture field: "program" gives the key `program_badge` and the label
 * "Program badge".
 */
const TYPES_WITH_BADGE = ['program', 'feed', 'link', 'article', 'channel', 'video'];

/**
 * Fields of the badge that depends on the entry's type, switched on by default. Three pairs of a
 * custom type and its picture follow the built-in types; the number links them, as in
 * `content_type_custom_badge_2` and `custom_badge_2`. Fields whose keys match `unruled`, such as
 * `content_badge_width`, are published without rules, and a caller may pass another pattern.
 */
export const contentBadgeFields = (unruled = SIZES): ManifestField[] => [
  ...enable('content_badge', true),
  ...shownWith(
    'assets/content_badge_switch',
    [
      picture('static_badge', 'Static badge', null),
      ...TYPES_WITH_BADGE.map((type) => picture(`${type}_badge`, `${upperFirst(type)} badge`, '')),
      ...[1, 2, 3].flatMap((number) => [
        text(`content_type_custom_badge_${number}`, `Custom content type ${number}`, ''),
        picture(`custom_badge_${number}`, `Custom badge ${number}`, ''),
      ]),
      ...elementFields('content_badge', PLACE),
    ],
    unruled,
  ),
];

/**
 * Switched off by default. The position starts at the top left instead of the centre that `PLACE`
 * gives, so with default settings it doesn't share a position with the content badge.
 */
export const lockBadgeFields = (unruled = SIZES): ManifestField[] => [
  ...enable('lock_badge', false),
  ...shownWith(
    'assets/lock_badge_switch',
    [
      picture('locked_badge', 'Locked badge', icons.locked, {
        label_tooltip: 'The lock badge will show when the data key is false',
      }),
      picture('unlocked_badge', 'Unlocked badge', icons.unlocked, {
        label_tooltip: 'The unlock badge will show when the data key is true',
      }),
      ...elementFields('lock_badge', LOCK_BADGE, { position: 'top_left' }),
    ],
    unruled,
  ),
];

/**
 * Switched off by default and placed at the top right. The pattern differs from `SIZES`: it
 * matches `action_asset_flavour`, `action_width` and `action_height`, but not the margins.
 */
export const actionButtonFields = (): ManifestField[] => [
  ...enable('action', false),
  ...shownWith(
    'assets/action_switch',
    [
      ...elementFields('action', ACTION_IDENTIFIER),
      picture('selected_action_icon', 'Selected action icon', icons.favourite),
      picture('unselected_action_icon', 'Unselected action icon', icons.notFavourite),
      ...elementFields('action', ACTION_LOOK, { position: 'top_right' }),
    ],
    /_(flavour|width|height)$/,
  ),
];
