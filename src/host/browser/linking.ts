import type { Linking } from '../contract';
import { announce } from './events';
import { pose } from './pose';

/** A link of the app's own scheme comes back to the app. */
export const linkingFor = (scheme: string): Linking => ({
  getInitialURL: async () => pose.launchUrl,
  canOpenURL: async () => true,
  openURL: async (url) => {
    announce('openURL', { url });
    if (new URL(url).protocol === `${scheme}:`) announce('handleOpenUrl', { url });
    else globalThis.open(url, '_blank', 'noopener');
  },
});
