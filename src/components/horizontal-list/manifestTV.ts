import { colour, number, select, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { PUBLISHED, publishedFor } from '../../core/plugins/publishedFor';
import { componentConfiguration, frameFields } from '../common/manifestFields';
import { manifest as mobileManifest } from './manifest';

const { type, identifier, name, ui_frameworks, manifest_version, dependency_version, rules, data } =
  mobileManifest;

export const USUAL_CELL_WIDTH = 400;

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
        number('component_anchor_point_y', 'Anchor point', null),
        ...frameFields,
        number('component_gutter_horizontal', 'Gutter', null),
        colour('component_background_color', 'Background', 'rgba(255, 255, 255, 0)'),
        number('horizontal_list_cell_width', 'Cell width', USUAL_CELL_WIDTH),
        toggle('tv_horizontal_indicator_toggle', 'Dots: shown', false),
        select('tv_horizontal_indicator_position', 'Dots: position', 'below', { options: ['top', 'below'] }),
        number('tv_horizontal_indicator_height', 'Dots: height', 16),
        number('tv_horizontal_indicator_width', 'Dots: width', 16),
        colour('tv_horizontal_indicator_color_default', 'Dots: colour', 'rgba(239, 239, 239, 0.25)'),
        colour('tv_horizontal_indicator_color_active', 'Dots: active colour', 'rgba(239, 239, 239, 1.0)'),
        colour('tv_horizontal_indicator_border_color_default', 'Dots: border colour', 'transparent'),
        colour('tv_horizontal_indicator_border_color_active', 'Dots: active border colour', 'transparent'),
        number('tv_horizontal_indicator_border_thickness', 'Dots: border', 0),
        number('tv_horizontal_indicator_corner_radius', 'Dots: corners', 8),
        select('tv_horizontal_indicator_alignment', 'Dots: alignment', 'center', {
          options: ['left', 'center', 'right'],
        }),
        number('tv_horizontal_indicator_horizontal_gutter', 'Dots: gutter', 10),
        number('tv_horizontal_indicator_margin_top', 'Dots: margin top', 30),
        number('tv_horizontal_indicator_margin_right', 'Dots: margin right', 0),
        number('tv_horizontal_indicator_margin_bottom', 'Dots: margin bottom', 30),
        number('tv_horizontal_indicator_margin_left', 'Dots: margin left', 0),
      ]),
    ],
  },
  rules,
  data,
} as const satisfies Manifest;
