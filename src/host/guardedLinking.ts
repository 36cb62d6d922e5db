import type { Linking } from './contract';

/** Addresses with these schemes could run a script or read data in the app's own page. */
const REFUSED_SCHEMES = ['javascript:', 'data:', 'vbscript:', 'blob:', 'file:'];

/** Checks an address before the system opens it: addresses come from feeds, configurations and web pages. */
export function guardedLinking(linking: Linking): Linking {
  return {
    getInitialURL: () => linking.getInitialURL(),
    canOpenURL: async (url) => isOpenable(url) && linking.canOpenURL(url),
    openURL: async (url) => {
      if (!isOpenable(url)) throw new Error('This address cannot be opened');
      return linking.openURL(url);
    },
  };
}

/** `URL` removes blanks and line breaks, which could disguise a forbidden scheme. */
export function isOpenable(url: string): boolean {
  try {
    return !REFUSED_SCHEMES.includes(new URL(url).protocol);
  } catch {
    return false;
  }
}
