import type { ViewStyle } from 'react-native';
import { isTV } from '../utils/platform';

/**
 * On phones, a pressed button is dimmed. On televisions, a focused button has a ring in a colour that is
 * visible on light and dark backgrounds.
 */
export const activeStyle: ViewStyle = isTV()
  ? { outlineColor: '#8a94a8', outlineStyle: 'solid', outlineWidth: 4, outlineOffset: -4 }
  : { opacity: 0.5 };
