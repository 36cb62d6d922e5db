/*
 * Registers the web page screen as a plugin that can also run as a hook. The screen's code sits
 * behind a dynamic import, and the hook members are attached to the component itself.
 */
import { screenWhenDrawn } from '../../../core/late/screenWhenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';
import type { HookPluginModule } from '../../../core/screenHooks/types';
import { skipHookHandler } from './skipHookHandler';
import type { WebViewScreenProps } from './types';

const Component = screenWhenDrawn<WebViewScreenProps>(async () => (await import('./WebViewScreen')).default);

const members: HookPluginModule = {
  Component: Component as HookPluginModule['Component'],
  presentFullScreen: true,
  isFlowBlocker: () => true,
  // A function, so that the flag is read at each call and not fixed when the module loads.
  skipHook: () => skipHookHandler.shouldSkipHook,
};

export default exportPlugin(
  'WebviewScreen',
  Object.assign(Component, members),
  'general',
  'webview_screen_lm',
);
