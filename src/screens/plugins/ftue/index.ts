import type { HookPluginModule } from '../../../core/hooks/types';
import { screenWhenDrawn } from '../../../core/late/screenWhenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';
import { PLUGIN_ID } from './ftueLogger';

const hook: HookPluginModule = {
  isFlowBlocker: () => true,
  presentFullScreen: true,
  Component: screenWhenDrawn(
    async () => (await import('./FtueScreen')).FtueScreen,
  ) as HookPluginModule['Component'],
};

export default exportPlugin('firstTimeUserExperienceScreen', hook, 'general', PLUGIN_ID);
