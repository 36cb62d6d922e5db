import type { ViewStyle } from 'react-native';
import { isTV } from '../utils/platform';

/** A button dims under a finger, and has a ring, seen on light and dark grounds, when the remote control's focus is on it. */
export const activeStyle: ViewStyle = isTV()
  ? { outlineColor: '#8a94a8', outlineStyle: 'solid', outlineWidth: 4, outlineOffset: -4 }
  : { opacity: 0.5 };
