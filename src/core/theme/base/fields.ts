import type { ManifestItems, Settings } from '../../manifest/types';

const STATUS_THEMES = [
  { text: 'Dark', value: 'dark-content' },
  { text: 'Light', value: 'light-content' },
] as const;
const SPINNER_SIZES = [
  { text: 'Small', value: 'small' },
  { text: 'Large', value: 'large' },
] as const;

const spinner = [
  {
    key: 'loading_spinner_color',
    type: 'color_picker_rgba',
    label: 'Loading spinner color',
    initial_value: null,
  },
  {
    key: 'loading_spinner_size',
    type: 'select',
    label: 'Loading spinner size',
    options: SPINNER_SIZES,
    initial_value: 'small',
  },
] as const satisfies ManifestItems;

const assets = { key: 'assets', type: 'uploader', label: 'App assets' } as const;

/** The phone's values that a tablet may replace. */
const mobileLook = [
  { key: 'screen_padding_top', type: 'number_input', label: 'Screen Padding Top', initial_value: '24' },
  { key: 'screen_padding_bottom', type: 'number_input', label: 'Screen Padding Bottom', initial_value: '48' },
  { key: 'screen_padding_left', type: 'number_input', label: 'Screen Padding Left', initial_value: '0' },
  { key: 'screen_padding_right', type: 'number_input', label: 'Screen Padding Right', initial_value: '0' },
  { key: 'component_margin_top', type: 'number_input', label: 'Component Margin Top', initial_value: '0' },
  {
    key: 'component_margin_bottom',
    type: 'number_input',
    label: 'Component Margin Bottom',
    initial_value: '20',
  },
  { key: 'component_padding_top', type: 'number_input', label: 'Component Padding Top', initial_value: '0' },
  {
    key: 'component_padding_bottom',
    type: 'number_input',
    label: 'Component Padding Bottom',
    initial_value: '0',
  },
  {
    key: 'component_padding_left',
    type: 'number_input',
    label: 'Component Padding Left',
    initial_value: '16',
  },
  {
    key: 'component_padding_right',
    type: 'number_input',
    label: 'Component Padding Right',
    initial_value: '16',
  },
  {
    key: 'component_gutter_vertical',
    type: 'number_input',
    label: 'Component Gutter Vertical',
    initial_value: '16',
  },
  {
    key: 'component_gutter_horizontal',
    type: 'number_input',
    label: 'Component Gutter Horizontal',
    initial_value: '13',
  },
  {
    key: 'app_background_color',
    type: 'color_picker_rgba',
    label: 'App Background Color',
    initial_value: '#161B29FF',
  },
  {
    key: 'status_background_color',
    type: 'color_picker_rgba',
    label: 'Status bar background color',
    initial_value: '#161B29',
  },
  { key: 'status_theme', type: 'select', options: STATUS_THEMES, initial_value: 'light-content' },
] as const satisfies ManifestItems;

const tabletLook = {
  group: true,
  label: 'Tablet specific theme',
  tooltip:
    'If you want to have specific values for your tablet layout, you can use the fields in this section. Otherwise, the app will use the default fields',
  folded: true,
  fields: [
    {
      key: 'tablet_theme',
      type: 'switch',
      label: 'Enable tablet specific theme values',
      initial_value: false,
    },
    ...mobileLook.map((field) => ({ ...field, key: `tablet_${field.key}`, initial_value: null })),
  ],
} as const;

const whenHandleShows = {
  conditional_fields: [{ key: 'modal_bottom_sheet_handle', condition_value: true }],
} as const;

const modalBottomSheet = {
  group: true,
  label: 'Modal Bottom Sheet Menu',
  tooltip: 'Use these theme values to customize the Lumeno Modal Bottom Sheet menu',
  folded: true,
  fields: [
    {
      key: 'modal_bottom_sheet_overlay_color',
      type: 'color_picker_rgba',
      label: 'Overlay Color',
      initial_value: 'rgba(0, 0, 0, 0.4)',
    },
    { key: 'modal_bottom_sheet_max_height', type: 'number_input', label: 'Max Height', initial_value: 350 },
    {
      key: 'modal_bottom_sheet_tablet_max_width',
      type: 'number_input',
      label: 'Tablet Max Width',
      initial_value: 650,
    },
    {
      key: 'modal_bottom_sheet_background_color',
      type: 'color_picker_rgba',
      label: 'Background Color',
      initial_value: 'rgba(33, 36, 46, 1)',
    },
    {
      key: 'modal_bottom_sheet_top_corner_radius',
      type: 'number_input',
      label: 'Top Corner Radius',
      initial_value: 25,
    },
    {
      key: 'modal_bottom_sheet_handle',
      type: 'switch',
      label: 'Handle Toggle',
      tooltip: 'Displays an indicator on top of the Modal Bottom Sheet that it can be handled with gestures',
      initial_value: true,
    },
    {
      key: 'modal_bottom_sheet_handle_color',
      type: 'color_picker_rgba',
      label: 'Modal Bottom Sheet Handle Color',
      initial_value: 'rgba(255, 255, 255, 0.8)',
      ...whenHandleShows,
    },
    {
      key: 'modal_bottom_sheet_handle_focus_color',
      type: 'color_picker_rgba',
      label: 'Modal Bottom Sheet Handle Focus Color',
      initial_value: 'rgba(255, 255, 255, 0.4)',
      ...whenHandleShows,
    },
  ],
} as const;

export const mobileFields = [
  ...mobileLook,
  assets,
  tabletLook,
  modalBottomSheet,
  ...spinner,
] as const satisfies ManifestItems;

export const tvFields = [
  { key: 'screen_margin_top', type: 'number_input', label: 'Screen Margin Top', initial_value: 200 },
  { key: 'screen_margin_bottom', type: 'number_input', label: 'Screen Margin Bottom', initial_value: 0 },
  {
    key: 'component_anchor_point_y',
    type: 'number_input',
    label: 'Component Anchor Point (Y Axis)',
    initial_value: 200,
  },
  { key: 'component_margin_top', type: 'number_input', label: 'Component Margin Top', initial_value: '0' },
  {
    key: 'component_margin_bottom',
    type: 'number_input',
    label: 'Component Margin Bottom',
    initial_value: '90',
  },
  { key: 'component_margin_left', type: 'number_input', label: 'Component Margin Left', initial_value: '0' },
  {
    key: 'component_margin_right',
    type: 'number_input',
    label: 'Component Margin Right',
    initial_value: '0',
  },
  {
    key: 'component_padding_left',
    type: 'number_input',
    label: 'Component Padding Left',
    initial_value: '90',
  },
  {
    key: 'component_padding_right',
    type: 'number_input',
    label: 'Component Padding Right',
    initial_value: '90',
  },
  { key: 'component_padding_top', type: 'number_input', label: 'Component Padding Top', initial_value: '0' },
  {
    key: 'component_padding_bottom',
    type: 'number_input',
    label: 'Component Padding Bottom',
    initial_value: '0',
  },
  {
    key: 'component_gutter_vertical',
    type: 'number_input',
    label: 'Component Gutter Vertical',
    initial_value: '24',
  },
  {
    key: 'component_gutter_horizontal',
    type: 'number_input',
    label: 'Component Gutter Horizontal',
    initial_value: '24',
  },
  {
    key: 'app_background_color',
    type: 'color_picker_rgba',
    label: 'App Background Color',
    initial_value: '#161B29FF',
  },
  assets,
  ...spinner,
] as const satisfies ManifestItems;

/** Every value may be missing: a tablet drops the phone's paddings, and televisions know other margins. */
export type Theme = Partial<Settings<typeof mobileFields> & Settings<typeof tvFields>>;
