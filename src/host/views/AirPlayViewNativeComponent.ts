/*
 * Declares the props of the native AirPlay button, under the name that `AirPlayView.ts` looks up.
 */
import type { HostComponent, ViewProps } from 'react-native';
import { codegenNativeComponent } from 'react-native';

interface NativeProps extends ViewProps {
  tintColor?: string;
  activeTintColor?: string;
}

export default codegenNativeComponent<NativeProps>('AirPlayButtonModule') as HostComponent<NativeProps>;
