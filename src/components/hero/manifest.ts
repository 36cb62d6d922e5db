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
  identifier: 'hero-lm',
  name: 'Hero (LM)',
  styles: {
    fields: [componentConfiguration([...frameFields, backgroundColor])],
  },
  rules: { fields: feedRules },
  data: { fields: feedData },
} as const satisfies Manifest;
