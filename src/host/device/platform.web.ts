import { pose } from '../browser/pose';
import { type HostPlatform, PLATFORMS } from './platform.types';

const { os, isTV } = PLATFORMS[pose.platform];

export const hostPlatform: HostPlatform = {
  name: pose.platform,
  os,
  isTV,
  // the demo server also loads this module, and has no `matchMedia` and no `vendor`
  hasMouse: !isTV && Boolean(globalThis.matchMedia?.('(hover: hover) and (pointer: fine)').matches),
  hasNativeAnimations: false,
  hasNativeLists: false,
  snapsByStyle: !globalThis.navigator?.vendor?.startsWith('Apple'),
  androidApiLevel: undefined,
  hasOwnScreen: false,
};
