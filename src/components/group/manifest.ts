/*
 * Declares the settings of a group: its spacing, its data source, and the rules for hiding,
 * repeating, refreshing and fading. The field lists are gathered into sections, which are then
 * spread into the manifest beside the shared mobile header.
 */
import { colour, number, select, shownWhile, text, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { mobileHeader } from '../common/manifestFields';

const SPACING_FIELDS = [
  number('group_margin_top', 'Margin top', 0),
  number('group_margin_bottom', 'Margin bottom', 0),
  number('group_padding_left', 'Padding left', 0),
  number('group_padding_right', 'Padding right', 0),
  number('group_padding_top', 'Padding top', 0),
  number('group_padding_bottom', 'Padding bottom', 0),
  colour('group_background_color', 'Background color', 'rgba(0, 0, 0, 0)'),
] as const;

/**
 * The keys and values must match what the group's code reads. `repeatPattern` compares the pattern
 * with `no` and `last` and treats other values as a repetition of all children; its own defaults,
 * `no` and 1, equal the ones given here. The fading rule has the text 'true' as its default, and
 * `useFadeOutWhenBlurred` accepts both that text and the boolean.
 */
const RULE_FIELDS = [
  toggle('hide_component_if_data_is_empty', 'Hide component if data is empty', true),
  select('repeat_pattern_type', 'Repeat pattern', 'no', {
    options: [
      { text: 'No repeat', value: 'no' },
      { text: 'Repeat all components', value: 'all' },
      { text: 'Repeat the last X components', value: 'last' },
    ],
  }),
  number('repeat_num_of_components', 'Number of components to repeat', 1, {
    conditional_fields: [
      { key: 'rules/repeat_pattern_type', condition_value: 'last' },
      { key: 'rules/repeat_pattern_type', condition_value: 'first' },
    ],
  }),
  toggle('clear_cache_on_reload', 'Clear cache on reload', false),
  toggle('enable_data_refreshing', 'Enable data refreshing', false),
  number(
    'refreshing_interval',
    'Refreshing interval',
    60,
    shownWhile({ 'rules/enable_data_refreshing': true }),
  ),
  toggle('fade_out_when_blurred', 'Fade out when blurred', 'true'),
] as const;

const DATA_FIELDS = [
  text('source', 'Source'),
  select('type', 'Type', undefined, {
    options: ['TESSALINE_COLLECTION', 'TESSALINE_CATEGORY', 'TESSALINE_ATOM_FEED', 'TESSALINE_FAVORITES'],
  }),
] as const;

/**
 * Spread last into the manifest, so these sections win over keys of the same name in
 * `mobileHeader`. `satisfies` checks them against the type while `as const` keeps the literal
 * values.
 */
const fieldSections = {
  general: { fields: [] },
  styles: { fields: [{ group: true, label: 'Group', tooltip: '', folded: false, fields: SPACING_FIELDS }] },
  data: { fields: DATA_FIELDS },
  rules: { fields: RULE_FIELDS },
} as const satisfies Manifest;

/** Televisions use the manifest for Android. */
export const manifest = {
  ...mobileHeader,
  identifier: 'group-lm',
  name: 'Group',
  characteristics: { group: true, appearance: ['screen'] },
  ...fieldSections,
} as const;
