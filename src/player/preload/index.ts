import type { HookPluginModule } from '../../core/hooks/types';
import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';

const hook: HookPluginModule = {
  isFlowBlocker: () => true,
  presentFullScreen: true,
  Component: whenDrawn(async () => (await import('./VideoPreloadScreen')).VideoPreloadScreen),
};

export default exportPlugin('lmVideoPreload', hook, 'general', 'lm_video_preload');
