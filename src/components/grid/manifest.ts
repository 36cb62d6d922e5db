/*
 * Declares the grid's settings for the platform it is published for: styles, rules and data
 * fields, most of them shared with other components and extended here with gutters, columns and
 * alignment.
 */
import { colour, number, select, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { PUBLISHED, publishedFor, targetsOf } from '../../core/plugins/publishedFor';
import {
  componentConfiguration,
  feedData,
  feedRules,
  frameFields,
  onScreensAndInGroups,
  verticalGutter,
} from '../common/manifestFields';

/**
 * If `publishedFor` returns nothing for the listed platforms, the Android entry is used. The
 * manifest's spread and its `targets` both read this one value, so they agree on the platform.
 */
const published =
  publishedFor('ios', 'tvos', 'android_tv', 'samsung_tv', 'lg_tv', 'web') ?? PUBLISHED.android;

/**
 * Keys written below the two spreads replace keys of the same name from them.
 */
export const manifest = {
  ...onScreensAndInGroups,
  ...published,
  targets: targetsOf(published.platform),
  type: 'ui_component',
  identifier: 'grid-lm',
  name: 'Grid (LM)',
  manifest_version: '6.0.1-rc.4',
  styles: {
    fields: [
      componentConfiguration([
        ...frameFields,
        verticalGutter,
        number('component_gutter_horizontal', 'Horizontal gutter', null),
        colour('component_background_color', 'Background color', 'rgba(0,0,0,0)'),
        select('component_horizontal_alignment', 'Alignment', 'flex-start', {
          options: ['flex-start', 'center', 'flex-end'],
        }),
        number('component_columns', 'Columns', 4),
        number('component_anchor_point_y', 'Anchor point', 200),
      ]),
    ],
  },
  rules: {
    fields: [...feedRules, toggle('fade_out_when_blurred', 'Fade out when blurred', 'true')],
  },
  data: { fields: feedData },
} as const satisfies Manifest;
