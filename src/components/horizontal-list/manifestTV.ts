import type { Manifest } from '../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../core/plugins/publishedFor';
import { componentConfiguration, frameFields } from '../common/manifestFields';
import { manifest as mobileManifest } from './manifest';

const dots = <const Key extends string, const Type extends string, Value>(
  key: Key,
  type: Type,
  label: string,
  initial_value: Value,
) => ({
  key: `tv_horizontal_indicator_${key}` as const,
  type,
  label: `Dots: ${label}`,
  initial_value,
});

const { type, identifier, name, ui_frameworks, manifest_version, dependency_version, rules, data } =
  mobileManifest;

/** Empty spacings come from the theme. */
export const manifest = {
  type,
  identifier,
  name,
  ui_frameworks,
  manifest_version,
  dependency_version,
  targets: ['tv'],
  ...(publishedFor('tvos', 'samsung_tv', 'lg_tv') ?? PUBLISHED.android_tv),
  styles: {
    fields: [
      componentConfiguration([
        { key: 'component_anchor_point_y', type: 'number_input', label: 'Anchor point', initial_value: null },
        ...frameFields,
        { key: 'component_gutter_horizontal', type: 'number_input', label: 'Gutter', initial_value: null },
        {
          key: 'component_background_color',
          type: 'color_picker_rgba',
          label: 'Background',
          initial_value: 'rgba(255, 255, 255, 0)',
        },
        { key: 'horizontal_list_cell_width', type: 'number_input', label: 'Cell width', initial_value: 400 },
        dots('toggle', 'switch', 'shown', false),
        { ...dots('position', 'select', 'position', 'below'), options: ['top', 'below'] },
        dots('height', 'number_input', 'height', 16),
        dots('width', 'number_input', 'width', 16),
        dots('color_default', 'color_picker_rgba', 'colour', 'rgba(239, 239, 239, 0.25)'),
        dots('color_active', 'color_picker_rgba', 'active colour', 'rgba(239, 239, 239, 1.0)'),
        dots('border_color_default', 'color_picker_rgba', 'border colour', 'transparent'),
        dots('border_color_active', 'color_picker_rgba', 'active border colour', 'transparent'),
        dots('border_thickness', 'number_input', 'border', 0),
        dots('corner_radius', 'number_input', 'corners', 8),
        { ...dots('alignment', 'select', 'alignment', 'center'), options: ['left', 'center', 'right'] },
        dots('horizontal_gutter', 'number_input', 'gutter', 10),
        dots('margin_top', 'number_input', 'margin top', 30),
        dots('margin_right', 'number_input', 'margin right', 0),
        dots('margin_bottom', 'number_input', 'margin bottom', 30),
        dots('margin_left', 'number_input', 'margin left', 0),
      ]),
    ],
  },
  rules,
  data,
} as const satisfies Manifest;
