import type { Manifest } from '../../core/manifest/types';
import {
  componentConfiguration,
  feedData,
  feedRules,
  frameFields,
  mobileHeader,
} from '../common/manifestFields';

const whileOn = (key: string, condition_value: boolean) => ({
  conditional_fields: [{ key: `styles/${key}`, condition_value }],
});
const whileSnapping = whileOn('horizontal_list_snap_switch', true);
const whileScaling = whileOn('horizontal_list_scaled_switch', true);
const whileUnscaled = whileOn('horizontal_list_scaled_switch', false);

const COLOUR = 'color_picker_rgba';
const NUMBER = 'number_input';

/** Empty spacings come from the theme; a switch that the layout omits is off, whatever stands here. */
export const styleFields = [
  ...frameFields,
  { key: 'component_gutter_horizontal', type: NUMBER, label: 'Gutter', initial_value: null },
  {
    key: 'component_background_color',
    type: COLOUR,
    label: 'Background',
    initial_value: 'rgba(255, 255, 255, 0)',
  },
  { key: 'horizontal_list_snap_switch', type: 'switch', label: 'Snap to cells', initial_value: true },
  {
    key: 'horizontal_list_snap_to_alignment',
    type: 'select',
    label: 'Snap to',
    options: ['start', 'center', 'end'],
    initial_value: 'start',
    ...whileSnapping,
  },
  { key: 'horizontal_list_scaled_switch', type: 'switch', label: 'Scale cells', initial_value: true },
  {
    key: 'horizontal_list_cell_width',
    type: NUMBER,
    label: 'Cell width',
    initial_value: 200,
    ...whileUnscaled,
  },
  {
    key: 'horizontal_list_cells_per_view',
    type: NUMBER,
    label: 'Cells per view',
    initial_value: 2,
    ...whileScaling,
  },
  {
    key: 'horizontal_list_next_offset',
    type: NUMBER,
    label: 'Peek of the next',
    initial_value: 20,
    ...whileScaling,
  },
  { key: 'mobile_horizontal_indicator_toggle', type: 'switch', label: 'Dots', initial_value: false },
  {
    key: 'mobile_horizontal_indicator_position',
    type: 'select',
    label: 'Dots: position',
    options: ['top', 'below'],
    initial_value: 'below',
  },
  { key: 'mobile_horizontal_indicator_height', type: NUMBER, label: 'Dot height', initial_value: 8 },
  { key: 'mobile_horizontal_indicator_width', type: NUMBER, label: 'Dot width', initial_value: 8 },
  {
    key: 'mobile_horizontal_indicator_color_default',
    type: COLOUR,
    label: 'Dot colour',
    initial_value: 'rgba(255, 255, 255, 0.25)',
  },
  {
    key: 'mobile_horizontal_indicator_color_active',
    type: COLOUR,
    label: 'Active dot colour',
    initial_value: 'rgba(255, 255, 255, 1.0)',
  },
  {
    key: 'mobile_horizontal_indicator_border_color_default',
    type: COLOUR,
    label: 'Dot border colour',
    initial_value: 'transparent',
  },
  {
    key: 'mobile_horizontal_indicator_border_color_active',
    type: COLOUR,
    label: 'Active dot border colour',
    initial_value: 'transparent',
  },
  {
    key: 'mobile_horizontal_indicator_border_thickness',
    type: NUMBER,
    label: 'Dot border',
    initial_value: 0,
  },
  { key: 'mobile_horizontal_indicator_corner_radius', type: NUMBER, label: 'Dot corners', initial_value: 4 },
  {
    key: 'mobile_horizontal_indicator_alignment',
    type: 'select',
    label: 'Dots: alignment',
    options: ['left', 'center', 'right'],
    initial_value: 'center',
  },
  {
    key: 'mobile_horizontal_indicator_horizontal_gutter',
    type: NUMBER,
    label: 'Dots: gutter',
    initial_value: 5,
  },
  {
    key: 'mobile_horizontal_indicator_margin_top',
    type: NUMBER,
    label: 'Dots: margin top',
    initial_value: 15,
  },
  {
    key: 'mobile_horizontal_indicator_margin_right',
    type: NUMBER,
    label: 'Dots: margin right',
    initial_value: 0,
  },
  {
    key: 'mobile_horizontal_indicator_margin_bottom',
    type: NUMBER,
    label: 'Dots: margin bottom',
    initial_value: 15,
  },
  {
    key: 'mobile_horizontal_indicator_margin_left',
    type: NUMBER,
    label: 'Dots: margin left',
    initial_value: 0,
  },
] as const;

export const manifest = {
  ...mobileHeader,
  identifier: 'horizontal_list_lm',
  name: 'Horizontal List (LM)',
  styles: {
    fields: [
      componentConfiguration([
        { key: 'component_anchor_point_y', type: NUMBER, label: 'Anchor point', initial_value: null },
        ...styleFields,
      ]),
    ],
  },
  rules: {
    fields: [
      ...feedRules,
      { key: 'enable_data_refreshing', type: 'switch', label: 'Refresh the feed', initial_value: false },
      {
        key: 'refreshing_interval',
        type: NUMBER,
        label: 'Seconds between refreshes',
        initial_value: 60,
        conditional_fields: [{ key: 'rules/enable_data_refreshing', condition_value: true }],
      },
      { key: 'fade_out_when_blurred', type: 'switch', label: 'Fade out when blurred', initial_value: 'true' },
    ],
  },
  data: { fields: feedData },
} as const satisfies Manifest;
