import { Platform } from 'react-native';
import type { HostPlatform } from './platform.types';

export const hostPlatform: HostPlatform = {
  os: Platform.OS,
  isTV: Platform.isTV,
  hasNativeAnimations: true,
  hasNativeLists: true,
  androidApiLevel: Platform.OS === 'android' ? Platform.Version : undefined,
  hasOwnScreen: true,
};
