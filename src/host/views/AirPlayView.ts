import { UIManager } from 'react-native';
import AirPlayViewNativeComponent from './AirPlayViewNativeComponent';
import type { AirPlayView as View } from './airPlayView.types';

const isRegistered = UIManager.hasViewManagerConfig('AirPlayButtonModule');

export const AirPlayView: View = isRegistered ? (AirPlayViewNativeComponent as unknown as View) : undefined;
