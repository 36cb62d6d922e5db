import { colour, number, select, shownWhile, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import {
  componentConfiguration,
  feedData,
  feedRules,
  frameFields,
  mobileHeader,
} from '../common/manifestFields';

const whileOn = (key: string, condition_value: boolean) => shownWhile({ [`styles/${key}`]: condition_value });
const whileSnapping = whileOn('horizontal_list_snap_switch', true);
const whileScaling = whileOn('horizontal_list_scaled_switch', true);
const whileUnscaled = whileOn('horizontal_list_scaled_switch', false);

/** Empty spacings come from the theme; a switch that the layout omits is off, whatever stands here. */
export const styleFields = [
  ...frameFields,
  number('component_gutter_horizontal', 'Gutter', null),
  colour('component_background_color', 'Background', 'rgba(255, 255, 255, 0)'),
  toggle('horizontal_list_snap_switch', 'Snap to cells', true),
  select('horizontal_list_snap_to_alignment', 'Snap to', 'start', {
    options: ['start', 'center', 'end'],
    ...whileSnapping,
  }),
  toggle('horizontal_list_scaled_switch', 'Scale cells', true),
  number('horizontal_list_cell_width', 'Cell width', 200, whileUnscaled),
  number('horizontal_list_cells_per_view', 'Cells per view', 2, whileScaling),
  number('horizontal_list_next_offset', 'Peek of the next', 20, whileScaling),
  toggle('mobile_horizontal_indicator_toggle', 'Dots', false),
  select('mobile_horizontal_indicator_position', 'Dots: position', 'below', { options: ['top', 'below'] }),
  number('mobile_horizontal_indicator_height', 'Dot height', 8),
  number('mobile_horizontal_indicator_width', 'Dot width', 8),
  colour('mobile_horizontal_indicator_color_default', 'Dot colour', 'rgba(255, 255, 255, 0.25)'),
  colour('mobile_horizontal_indicator_color_active', 'Active dot colour', 'rgba(255, 255, 255, 1.0)'),
  colour('mobile_horizontal_indicator_border_color_default', 'Dot border colour', 'transparent'),
  colour('mobile_horizontal_indicator_border_color_active', 'Active dot border colour', 'transparent'),
  number('mobile_horizontal_indicator_border_thickness', 'Dot border', 0),
  number('mobile_horizontal_indicator_corner_radius', 'Dot corners', 4),
  select('mobile_horizontal_indicator_alignment', 'Dots: alignment', 'center', {
    options: ['left', 'center', 'right'],
  }),
  number('mobile_horizontal_indicator_horizontal_gutter', 'Dots: gutter', 5),
  number('mobile_horizontal_indicator_margin_top', 'Dots: margin top', 15),
  number('mobile_horizontal_indicator_margin_right', 'Dots: margin right', 0),
  number('mobile_horizontal_indicator_margin_bottom', 'Dots: margin bottom', 15),
  number('mobile_horizontal_indicator_margin_left', 'Dots: margin left', 0),
] as const;

export const manifest = {
  ...mobileHeader,
  identifier: 'horizontal_list_lm',
  name: 'Horizontal List (LM)',
  styles: {
    fields: [
      componentConfiguration([number('component_anchor_point_y', 'Anchor point', null), ...styleFields]),
    ],
  },
  rules: {
    fields: [
      ...feedRules,
      toggle('enable_data_refreshing', 'Refresh the feed', false),
      number(
        'refreshing_interval',
        'Seconds between refreshes',
        60,
        shownWhile({ 'rules/enable_data_refreshing': true }),
      ),
      toggle('fade_out_when_blurred', 'Fade out when blurred', 'true'),
    ],
  },
  data: { fields: feedData },
} as const satisfies Manifest;
