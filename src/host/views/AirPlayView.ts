/*
 * Looks up the native button once, when the module loads; callers must handle `undefined` before
 * they render it.
 */
import { UIManager } from 'react-native';
import type { AirPlayView as View } from './AirPlayView.types';
import AirPlayViewNativeComponent from './AirPlayViewNativeComponent';

const isRegistered = UIManager.hasViewManagerConfig('AirPlayButtonModule');

export const AirPlayView: View = isRegistered ? (AirPlayViewNativeComponent as unknown as View) : undefined;
