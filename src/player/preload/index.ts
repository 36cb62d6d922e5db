import type { ScreenHookModule } from '../../core/hooks/types';
import { exportPlugin } from '../../core/plugins/registry';
import { VideoPreloadScreen } from '../loadedViews';

const hook: ScreenHookModule = {
  isFlowBlocker: () => true,
  presentFullScreen: true,
  Component: VideoPreloadScreen,
};

export default exportPlugin('lmVideoPreload', hook, 'general', 'lm_video_preload');
