import type { Linking } from './contract';

/** Addresses that would run a script, or read, in the app's own page. */
const REFUSED_SCHEMES = ['javascript:', 'data:', 'vbscript:', 'blob:', 'file:'];

/** The only way to the system's link opener: addresses come from feeds, configurations and web pages. */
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

/** The parser drops the blanks and line breaks with which a scheme may be disguised. */
export function isOpenable(url: string): boolean {
  try {
    return !REFUSED_SCHEMES.includes(new URL(url).protocol);
  } catch {
    return false;
  }
}
