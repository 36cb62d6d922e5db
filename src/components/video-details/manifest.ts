/*
 * Declares the settings of the video details: frame, background and whether cells can be selected.
 * There are no data fields, because the entry comes from the video modal.
 */
import type { Manifest } from '../../core/manifest/types';
import {
  backgroundColor,
  cellsSelectable,
  componentConfiguration,
  frameFields,
  mobileHeader,
} from '../common/manifestFields';

export const manifest = {
  ...mobileHeader,
  identifier: 'video-details-lm',
  name: 'Video Details (LM)',
  styles: {
    fields: [componentConfiguration([...frameFields, backgroundColor])],
  },
  rules: { fields: [cellsSelectable] },
  data: { fields: [] },
} as const satisfies Manifest;
