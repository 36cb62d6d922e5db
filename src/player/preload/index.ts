/*
 * Registers the preload screen as a full-screen plugin that blocks the flow, with its code behind
 * a dynamic import.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';

export default exportPlugin(
  'lmVideoPreload',
  {
    isFlowBlocker: () => true,
    presentFullScreen: true,
    Component: whenDrawn(async () => (await import('./VideoPreloadScreen')).VideoPreloadScreen),
  },
  'general',
  'lm_video_preload',
);
