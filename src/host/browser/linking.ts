import type { Linking } from '../contract';
import { announce } from './events';
import { pose } from './pose';

/** Links with the app's own scheme return to the app. Other links open in a new tab. */
export const linkingFor = (scheme: string): Linking => ({
  getInitialURL: async () => pose.launchUrl,
  canOpenURL: async () => true,
  openURL: async (url) => {
    announce('openURL', { url });
    if (new URL(url).protocol === `${scheme}:`) announce('handleOpenUrl', { url });
    else globalThis.open(url, '_blank', 'noopener');
  },
});
