import { pose } from '../browser/pose';
import { type HostPlatform, PLATFORMS } from './platform.types';

export const hostPlatform: HostPlatform = {
  name: pose.platform,
  ...PLATFORMS[pose.platform],
  hasNativeAnimations: false,
  hasNativeLists: false,
  androidApiLevel: undefined,
  hasOwnScreen: false,
};
