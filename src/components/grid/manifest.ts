import type { Manifest } from '../../core/manifest/types';
import { platformSelect } from '../../core/utils/platform';
import {
  componentConfiguration,
  feedData,
  feedRules,
  frameFields,
  onScreensAndInGroups,
  verticalGutter,
} from '../common/manifestFields';

const SAMSUNG = { platform: 'samsung_tv', targets: ['tv'], min_vetto_sdk: '3.0.0-Dev' };

export const manifest = {
  ...onScreensAndInGroups,
  ...platformSelect({
    ios: { platform: 'ios_for_lumeno', targets: ['mobile'], min_vetto_sdk: '6.0.0-Dev' },
    tvos: { platform: 'tvos_for_lumeno', targets: ['tv'], min_vetto_sdk: '6.0.0-Dev' },
    android_tv: { platform: 'android_tv_for_lumeno', targets: ['tv'], min_vetto_sdk: '9.0.0-Dev' },
    lg_tv: { ...SAMSUNG, platform: 'lg_tv' },
    web: SAMSUNG,
    default: { platform: 'android_for_lumeno', targets: ['mobile'], min_vetto_sdk: '9.0.0-Dev' },
  }),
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
