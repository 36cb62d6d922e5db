import type { HookPluginModule } from '../../../core/hooks/types';
import { whenDrawn } from '../../../core/late/whenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';
import { PLUGIN_ID } from './ftueLogger';

const hook: HookPluginModule = {
  isFlowBlocker: () => true,
  presentFullScreen: true,
  Component: whenDrawn(
    async () => (await import('./FtueScreen')).FtueScreen,
  ) as HookPluginModule['Component'],
};

export default exportPlugin('firstTimeUserExperienceScreen', hook, 'general', PLUGIN_ID);
