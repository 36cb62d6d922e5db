import type { ViewStyle } from 'react-native';
import { isTV } from '../utils/platform';

/** A button dims under a finger, and comes forward when the remote control's focus is on it. */
export const activeStyle: ViewStyle = isTV() ? { transform: [{ scale: 1.15 }] } : { opacity: 0.5 };
