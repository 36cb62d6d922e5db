/*
 * Declares what can be configured for a row of cells on mobile: its styles, its feed rules and its
 * feed data. `styleFields` is exported without the anchor point, which the manifest puts in front
 * of it within the same component configuration. The conditions built at the top tie a field to
 * the value of a switch, so that only settings with an effect are offered. The television manifest
 * takes its name, rules and data from here, so a change to those reaches televisions too.
 */
import { colour, number, select, shownWhile, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import {
  componentConfiguration,
  feedData,
  feedRules,
  frameFields,
  mobileHeader,
} from '../common/manifestFields';
import { indicatorFields } from './indicatorConfiguration';

/**
 * The key needs its section in front, as in `styles/horizontal_list_snap_switch`. The condition in
 * the rules below starts with `rules/` for the same reason.
 */
const whileOn = (key: string, condition_value: boolean) => shownWhile({ [`styles/${key}`]: condition_value });
const whileSnapping = whileOn('horizontal_list_snap_switch', true);
const whileScaling = whileOn('horizontal_list_scaled_switch', true);
/**
 * A fixed width counts only for cells that aren't scaled: `getCellWidth` works out the others from
 * the window and ignores this setting.
 */
const whileUnscaled = whileOn('horizontal_list_scaled_switch', false);

/**
 * An empty margin, padding or gutter takes the value of the theme. A switch that is missing in the layout is
 * off, even if its initial value here is on.
 */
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
  ...indicatorFields('mobile'),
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
