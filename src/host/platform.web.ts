import type { HostPlatform } from './platform.types';

const TELEVISION_FORKS: Readonly<Record<string, string>> = { tvos: 'ios', android_tv: 'android' };

/** What the page's address asks this browser to pose as; a phone unless told otherwise. */
const posed = new URLSearchParams(globalThis.location?.search).get('platform') ?? 'ios';

export const hostPlatform: HostPlatform = {
  os: TELEVISION_FORKS[posed] ?? posed,
  isTV: Object.hasOwn(TELEVISION_FORKS, posed),
  hasNativeAnimations: false,
};
