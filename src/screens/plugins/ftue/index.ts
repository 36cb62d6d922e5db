import type { HookPluginModule } from '../../../core/hooks/types';
import { exportPlugin } from '../../../core/plugins/registry';
import { whenDrawn } from '../../../core/plugins/whenDrawn';
import { PLUGIN_ID } from './ftueLogger';

const hook: HookPluginModule = {
  isFlowBlocker: () => true,
  presentFullScreen: true,
  Component: whenDrawn(async () => (await import('./FtueScreen')).FtueScreen),
};

export default exportPlugin('firstTimeUserExperienceScreen', hook, 'general', PLUGIN_ID);
