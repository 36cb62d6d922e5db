import type { Manifest } from '../../core/manifest/types';
import { mobileHeader } from '../common/manifestFields';

const SPACING_FIELDS = [
  { key: 'group_margin_top', type: 'number_input', label: 'Margin top', initial_value: 0 },
  { key: 'group_margin_bottom', type: 'number_input', label: 'Margin bottom', initial_value: 0 },
  { key: 'group_padding_left', type: 'number_input', label: 'Padding left', initial_value: 0 },
  { key: 'group_padding_right', type: 'number_input', label: 'Padding right', initial_value: 0 },
  { key: 'group_padding_top', type: 'number_input', label: 'Padding top', initial_value: 0 },
  { key: 'group_padding_bottom', type: 'number_input', label: 'Padding bottom', initial_value: 0 },
  {
    key: 'group_background_color',
    type: 'color_picker_rgba',
    label: 'Background color',
    initial_value: 'rgba(0, 0, 0, 0)',
  },
] as const;

const RULE_FIELDS = [
  {
    key: 'hide_component_if_data_is_empty',
    type: 'switch',
    label: 'Hide component if data is empty',
    initial_value: true,
  },
  {
    key: 'repeat_pattern_type',
    type: 'select',
    label: 'Repeat pattern',
    initial_value: 'no',
    options: [
      { text: 'No repeat', value: 'no' },
      { text: 'Repeat all components', value: 'all' },
      { text: 'Repeat the last X components', value: 'last' },
    ],
  },
  {
    key: 'repeat_num_of_components',
    type: 'number_input',
    label: 'Number of components to repeat',
    initial_value: 1,
    conditional_fields: [
      { key: 'rules/repeat_pattern_type', condition_value: 'last' },
      { key: 'rules/repeat_pattern_type', condition_value: 'first' },
    ],
  },
  { key: 'clear_cache_on_reload', type: 'switch', label: 'Clear cache on reload', initial_value: false },
  { key: 'enable_data_refreshing', type: 'switch', label: 'Enable data refreshing', initial_value: false },
  {
    key: 'refreshing_interval',
    type: 'number_input',
    label: 'Refreshing interval',
    initial_value: 60,
    conditional_fields: [{ key: 'rules/enable_data_refreshing', condition_value: true }],
  },
  { key: 'fade_out_when_blurred', type: 'switch', label: 'Fade out when blurred', initial_value: 'true' },
] as const;

const DATA_FIELDS = [
  { key: 'source', type: 'text_input', label: 'Source' },
  {
    key: 'type',
    type: 'select',
    label: 'Type',
    options: ['TESSALINE_COLLECTION', 'TESSALINE_CATEGORY', 'TESSALINE_ATOM_FEED', 'TESSALINE_FAVORITES'],
  },
] as const;

const fieldSections = {
  general: { fields: [] },
  styles: { fields: [{ group: true, label: 'Group', tooltip: '', folded: false, fields: SPACING_FIELDS }] },
  data: { fields: DATA_FIELDS },
  rules: { fields: RULE_FIELDS },
} as const satisfies Manifest;

/** Televisions use the Android one. */
export const manifest = {
  ...mobileHeader,
  identifier: 'group-lm',
  name: 'Group',
  characteristics: { group: true, appearance: ['screen'] },
  ...fieldSections,
} as const;
