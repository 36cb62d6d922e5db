/*
 * Defines the settings of the base theme as two lists, one for phones and tablets and one for
 * televisions, and derives the Theme type from both. The constants before them are building
 * blocks: the phone's theme values are copied to make the tablet fields, while the image field and
 * the spinner fields go into both lists. manifest.ts picks one of the two lists, and createTheme
 * later uses each field's key, type and initial value to read the configuration.
 */
import { colour, number, picture, select, shownWhile, toggle } from '../../manifest/fields';
import type { ManifestItems, Settings } from '../../manifest/types';

const STATUS_THEMES = [
  { text: 'Dark', value: 'dark-content' },
  { text: 'Light', value: 'light-content' },
] as const;
const SPINNER_SIZES = [
  { text: 'Small', value: 'small' },
  { text: 'Large', value: 'large' },
] as const;

/**
 * The initial color is null, so without a configured color the setting reads as null, and whoever
 * draws the spinner must cope with that.
 */
const spinner = [
  colour('loading_spinner_color', 'Loading spinner color', null),
  select('loading_spinner_size', 'Loading spinner size', 'small', { options: SPINNER_SIZES }),
] as const satisfies ManifestItems;

const assets = picture('assets', 'App assets');

/** The phone's theme values. Tablets can have their own value for each of these fields. */
const mobileLook = [
  number('screen_padding_top', 'Screen Padding Top', '24'),
  number('screen_padding_bottom', 'Screen Padding Bottom', '48'),
  number('screen_padding_left', 'Screen Padding Left', '0'),
  number('screen_padding_right', 'Screen Padding Right', '0'),
  number('component_margin_top', 'Component Margin Top', '0'),
  number('component_margin_bottom', 'Component Margin Bottom', '20'),
  number('component_padding_top', 'Component Padding Top', '0'),
  number('component_padding_bottom', 'Component Padding Bottom', '0'),
  number('component_padding_left', 'Component Padding Left', '16'),
  number('component_padding_right', 'Component Padding Right', '16'),
  number('component_gutter_vertical', 'Component Gutter Vertical', '16'),
  number('component_gutter_horizontal', 'Component Gutter Horizontal', '13'),
  colour('app_background_color', 'App Background Color', '#161B29FF'),
  colour('status_background_color', 'Status bar background color', '#161B29'),
  { key: 'status_theme', type: 'select', options: STATUS_THEMES, initial_value: 'light-content' },
] as const satisfies ManifestItems;

/**
 * Holds a copy of each phone field with a prefixed key and no initial value: screen_padding_top
 * with '24' becomes tablet_screen_padding_top with null. Null means that the tablet has no value
 * of its own, which stays distinct from a configured 0. A field added to mobileLook gets its
 * tablet copy here by itself. Keep the fields directly in this group, because flattenFields opens
 * one level and drops a group inside a group.
 */
const tabletLook = {
  group: true,
  label: 'Tablet specific theme',
  tooltip:
    'If you want to have specific values for your tablet layout, you can use the fields in this section. Otherwise, the app will use the default fields',
  folded: true,
  fields: [
    toggle('tablet_theme', 'Enable tablet specific theme values', false),
    ...mobileLook.map((field) => ({ ...field, key: `tablet_${field.key}`, initial_value: null })),
  ],
} as const;

/**
 * The key must match the handle toggle in the group below. Reading the settings ignores this
 * condition, so both handle colours have values even while the handle is switched off.
 */
const whenHandleShows = shownWhile({ modal_bottom_sheet_handle: true });

/**
 * These fields are not in mobileLook and so get no tablet copies; the tablet width is a separate
 * field. The rgba() colours pass through conversion unchanged, since only text that starts with #
 * is reordered.
 */
const modalBottomSheet = {
  group: true,
  label: 'Modal Bottom Sheet Menu',
  tooltip: 'Use these theme values to customize the Lumeno Modal Bottom Sheet menu',
  folded: true,
  fields: [
    colour('modal_bottom_sheet_overlay_color', 'Overlay Color', 'rgba(0, 0, 0, 0.4)'),
    number('modal_bottom_sheet_max_height', 'Max Height', 350),
    number('modal_bottom_sheet_tablet_max_width', 'Tablet Max Width', 650),
    colour('modal_bottom_sheet_background_color', 'Background Color', 'rgba(33, 36, 46, 1)'),
    number('modal_bottom_sheet_top_corner_radius', 'Top Corner Radius', 25),
    toggle('modal_bottom_sheet_handle', 'Handle Toggle', true, {
      tooltip: 'Displays an indicator on top of the Modal Bottom Sheet that it can be handled with gestures',
    }),
    colour(
      'modal_bottom_sheet_handle_color',
      'Modal Bottom Sheet Handle Color',
      'rgba(255, 255, 255, 0.8)',
      whenHandleShows,
    ),
    colour(
      'modal_bottom_sheet_handle_focus_color',
      'Modal Bottom Sheet Handle Focus Color',
      'rgba(255, 255, 255, 0.4)',
      whenHandleShows,
    ),
  ],
} as const;

/**
 * Groups disappear when settings are read: tablet_theme ends up beside screen_padding_top in one
 * flat object. Keys must therefore be unique across the whole list, groups included, or the later
 * field replaces the earlier one.
 */
export const mobileFields = [
  ...mobileLook,
  assets,
  tabletLook,
  modalBottomSheet,
  ...spinner,
] as const satisfies ManifestItems;

/**
 * Several keys also occur in mobileFields with other initial values: component_margin_bottom
 * starts at 90 here and at 20 on phones.
 */
export const tvFields = [
  number('screen_margin_top', 'Screen Margin Top', 200),
  number('screen_margin_bottom', 'Screen Margin Bottom', 0),
  number('component_anchor_point_y', 'Component Anchor Point (Y Axis)', 200),
  number('component_margin_top', 'Component Margin Top', '0'),
  number('component_margin_bottom', 'Component Margin Bottom', '90'),
  number('component_margin_left', 'Component Margin Left', '0'),
  number('component_margin_right', 'Component Margin Right', '0'),
  number('component_padding_left', 'Component Padding Left', '90'),
  number('component_padding_right', 'Component Padding Right', '90'),
  number('component_padding_top', 'Component Padding Top', '0'),
  number('component_padding_bottom', 'Component Padding Bottom', '0'),
  number('component_gutter_vertical', 'Component Gutter Vertical', '24'),
  number('component_gutter_horizontal', 'Component Gutter Horizontal', '24'),
  colour('app_background_color', 'App Background Color', '#161B29FF'),
  assets,
  ...spinner,
] as const satisfies ManifestItems;

/** Every value may be missing: tablets can ignore the phone's paddings, and televisions have other fields. */
export type Theme = Partial<Settings<typeof mobileFields> & Settings<typeof tvFields>>;
