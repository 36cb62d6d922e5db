import type { HookPluginModule } from '../../core/hooks/types';
import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';

const hook: HookPluginModule = {
  isFlowBlocker: () => true,
  presentFullScreen: true,
  Component: whenDrawn(async () => (await import('./VideoPreloadScreen')).VideoPreloadScreen),
};

export default exportPlugin('lmVideoPreload', hook, 'general', 'lm_video_preload');
