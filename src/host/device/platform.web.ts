import { pose } from '../browser/pose';
import type { HostPlatform } from './platform.types';

const TELEVISION_FORKS: Readonly<Record<string, string>> = { tvos: 'ios', android_tv: 'android' };

export const hostPlatform: HostPlatform = {
  os: TELEVISION_FORKS[pose.platform] ?? pose.platform,
  isTV: Object.hasOwn(TELEVISION_FORKS, pose.platform),
  hasNativeAnimations: false,
  hasNativeLists: false,
  androidApiLevel: undefined,
  hasOwnScreen: false,
};
