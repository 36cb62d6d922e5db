import type { Manifest } from '../../core/types/manifest';
import {
  backgroundColor,
  componentConfiguration,
  feedData,
  feedRules,
  frameFields,
  mobileHeader,
  onScreensAndInGroups,
} from '../common/manifestFields';

export const manifest = {
  ...mobileHeader,
  ...onScreensAndInGroups,
  identifier: 'list-lm',
  name: 'List (LM)',
  styles: {
    fields: [
      componentConfiguration([
        ...frameFields,
        {
          key: 'component_gutter_vertical',
          type: 'number_input',
          label: 'Vertical gutter',
          initial_value: null,
        },
        backgroundColor,
      ]),
    ],
  },
  rules: { fields: feedRules },
  data: { fields: feedData },
} as const satisfies Manifest;
