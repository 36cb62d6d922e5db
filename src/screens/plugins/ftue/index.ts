import { screenWhenDrawn } from '../../../core/late/screenWhenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';
import type { HookPluginModule } from '../../../core/screenHooks/types';
import { PLUGIN_ID } from './ftueLogger';

const hook: HookPluginModule = {
  isFlowBlocker: () => true,
  presentFullScreen: true,
  // the screen of a step may have this hook itself, but the steps must not open inside one of them
  skipHook: (entry) => entry?.type?.value === PLUGIN_ID,
  Component: screenWhenDrawn(
    async () => (await import('./FtueScreen')).FtueScreen,
  ) as HookPluginModule['Component'],
};

export default exportPlugin('firstTimeUserExperienceScreen', hook, 'general', PLUGIN_ID);
