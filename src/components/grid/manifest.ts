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

const published =
  publishedFor('ios', 'tvos', 'android_tv', 'samsung_tv', 'lg_tv', 'web') ?? PUBLISHED.android;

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
        {
          key: 'component_gutter_horizontal',
          type: 'number_input',
          label: 'Horizontal gutter',
          initial_value: null,
        },
        {
          key: 'component_background_color',
          type: 'color_picker_rgba',
          label: 'Background color',
          initial_value: 'rgba(0,0,0,0)',
        },
        {
          key: 'component_horizontal_alignment',
          type: 'select',
          label: 'Alignment',
          options: ['flex-start', 'center', 'flex-end'],
          initial_value: 'flex-start',
        },
        { key: 'component_columns', type: 'number_input', label: 'Columns', initial_value: 4 },
        { key: 'component_anchor_point_y', type: 'number_input', label: 'Anchor point', initial_value: 200 },
      ]),
    ],
  },
  rules: {
    fields: [
      ...feedRules,
      { key: 'fade_out_when_blurred', type: 'switch', label: 'Fade out when blurred', initial_value: 'true' },
    ],
  },
  data: { fields: feedData },
} as const satisfies Manifest;
