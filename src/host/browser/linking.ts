import type { Linking } from '../contract';
import { announce } from './events';
import { pose } from './pose';

/** The app's own scheme: such a link comes back to it. */
export const APP_SCHEME = 'pebblo';

export const linking: Linking = {
  getInitialURL: async () => pose.launchUrl,
  canOpenURL: async () => true,
  openURL: async (url) => {
    announce('openURL', { url });
    if (new URL(url).protocol === `${APP_SCHEME}:`) announce('handleOpenUrl', { url });
    else globalThis.open(url, '_blank', 'noopener');
  },
};
