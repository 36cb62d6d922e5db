import { fieldsGroup } from '../../../core/manifest/fieldsGroup';
import type { Manifest, Settings } from '../../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../../core/plugins/publishedFor';

const VERSION = '6.0.1-rc.4';

const barFields = [
  {
    key: 'bar_background_color',
    type: 'color_picker_rgba',
    label: 'Background color',
    initial_value: 'rgba(13,17,29,1)',
  },
  { key: 'bar_elevation', type: 'number_input', label: 'Android elevation', initial_value: 0 },
  { key: 'bar_shadow_opacity', type: 'number_input', label: 'iOS shadow opacity', initial_value: 0 },
  {
    key: 'bar_shadow_offset_width',
    type: 'number_input',
    label: 'iOS shadow offset width',
    initial_value: 0,
  },
  {
    key: 'bar_shadow_offset_height',
    type: 'number_input',
    label: 'iOS shadow offset height',
    initial_value: 0,
  },
  { key: 'bar_shadow_radius', type: 'number_input', label: 'iOS shadow radius', initial_value: 0 },
  {
    key: 'bar_shadow_color',
    type: 'color_picker_rgba',
    label: 'iOS shadow color',
    initial_value: 'rgba(0, 0, 0, 0)',
  },
  { key: 'top_border_width', type: 'number_input', label: 'Top border thickness', initial_value: 0 },
  {
    key: 'top_border_color',
    type: 'color_picker_rgba',
    label: 'Top border color',
    initial_value: 'rgba(0,0,0,0)',
  },
  {
    key: 'separator_width_for_horizontal_layout',
    type: 'number_input',
    label: 'Gap between icon and text(horizontal layout only)',
    initial_value: 4,
  },
] as const;

const whenTitlesShow = {
  rules: 'conditional',
  conditional_fields: [{ key: 'styles/title_label_toggle', condition_value: true }],
} as const;

const tabFields = [
  { key: 'title_label_toggle', type: 'switch', label: 'Show tab title', initial_value: true },
  {
    key: 'inline_tab_label',
    type: 'switch',
    label: 'Inline tab label (tablet landscape)',
    tooltip: 'Enabling this flag will put the tab label next to the icon on tablet landscape',
    initial_value: false,
  },
  {
    key: 'title_ios_font_selector',
    type: 'ios_font_selector',
    label: 'iOS Font Family',
    placeholder: 'select font',
    initial_value: 'SFProText-Semibold',
    ...whenTitlesShow,
  },
  {
    key: 'title_android_font_selector',
    type: 'android_font_selector',
    label: 'Android Font Family',
    placeholder: 'select font',
    initial_value: 'Roboto-Medium',
    ...whenTitlesShow,
  },
  {
    key: 'title_ios_font_size',
    type: 'number_input',
    label: 'iOS font size',
    initial_value: 10,
    ...whenTitlesShow,
  },
  {
    key: 'title_android_font_size',
    type: 'number_input',
    label: 'Android font size',
    initial_value: 10,
    ...whenTitlesShow,
  },
  {
    key: 'title_ios_letter_spacing',
    type: 'number_input',
    label: 'iOS letter spacing',
    initial_value: 0,
    ...whenTitlesShow,
  },
  {
    key: 'title_android_letter_spacing',
    type: 'number_input',
    label: 'Android letter spacing',
    initial_value: 0,
    ...whenTitlesShow,
  },
  {
    key: 'title_active_font_color',
    type: 'color_picker_rgba',
    label: 'Active Font color',
    initial_value: 'rgba(4, 207, 153, 1)',
    ...whenTitlesShow,
  },
  {
    key: 'ripple_color',
    type: 'color_picker_rgba',
    label: 'Ripple color (Android only)',
    initial_value: null,
  },
  {
    key: 'title_default_font_color',
    type: 'color_picker_rgba',
    label: 'Default Font color',
    initial_value: 'rgba(137, 142, 159, 1)',
    ...whenTitlesShow,
  },
  {
    key: 'max_tab_width',
    type: 'number_input',
    label: 'Max tab width (Tablet only)',
    label_tooltip: 'Enter the max width of a bottom tab, which should be between 80 and 180px',
    initial_value: null,
  },
] as const;

export const styleFields = [...barFields, ...tabFields] as const;
export type TabsConfiguration = Settings<typeof styleFields>;

export const manifest = {
  name: 'Bottom Tabs (LM)',
  type: 'menu',
  identifier: 'lumeno-bottom-tabs',
  description: 'Bottom Tabs Screen for Lumeno apps',
  max_nav_items: 5,
  supported_nav_items: ['nav_screen', 'url-nav-item'],
  targets: ['mobile'],
  ui_frameworks: ['lumeno'],
  ui_builder_support: true,
  screen: false,
  lumeno: true,
  dependency_version: VERSION,
  manifest_version: VERSION,
  ...(publishedFor('ios') ?? PUBLISHED.android),
  styles: { fields: [fieldsGroup('Bar', '', barFields, false), fieldsGroup('Tabs', '', tabFields, false)] },
  data: {
    fields: [
      { key: 'source', type: 'text_input', label: 'Source' },
      { key: 'type', type: 'select', label: 'Type', options: [] },
    ],
  },
  general: { fields: [] },
  hooks: {},
  api: {},
} as const satisfies Manifest;
