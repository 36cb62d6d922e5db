/*
 * Describes the device for the native builds. The name is worked out once at load and selects the
 * entry of `PLATFORMS` that supplies `os` and `isTV`: an Android television becomes `android_tv`,
 * with `os` 'android'.
 */
import { Platform } from 'react-native';
import { type HostPlatform, PLATFORMS } from './platform.types';

const isAndroid = Platform.OS === 'android';
const television = isAndroid ? 'android_tv' : 'tvos';
const phone = isAndroid ? 'android' : 'ios';
const name = Platform.isTV ? television : phone;

export const hostPlatform: HostPlatform = {
  name,
  ...PLATFORMS[name],
  hasMouse: false,
  hasNativeAnimations: true,
  hasNativeLists: true,
  snapsByStyle: false,
  androidApiLevel: Platform.OS === 'android' ? Platform.Version : undefined,
  hasOwnScreen: true,
};
