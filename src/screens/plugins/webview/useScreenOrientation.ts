import { useContext, useEffect } from 'react';
import {
  allowedOrientationsForScreen,
  getOrientation,
  isAllowedOrientation,
  releaseOrientationsForScreen,
} from '../../../core/layout/orientation';
import { usePickFromState } from '../../../core/store/bindings';
import { useDimensions } from '../../../core/utils/dimensions';
import { ConfigurationContext } from './contexts';

/** Turns the device for the page, and back when the page goes, whichever way it does. */
export function useScreenOrientation(): void {
  const { screen_orientation } = useContext(ConfigurationContext).general;
  const { deviceInfo } = useDimensions('window', { deviceInfo: true });
  const { appData } = usePickFromState('appData');
  const usual = deviceInfo.isTablet && !appData.isTabletPortrait ? 'landscapeSensor' : 'portrait';

  // biome-ignore lint/correctness/useExhaustiveDependencies: turning the device changes its window
  useEffect(() => {
    const orientation = getOrientation(screen_orientation);
    if (!orientation) return;
    allowedOrientationsForScreen(orientation);
    if (!orientation.includes('landscape')) return;
    return () => {
      // else the next screen has asked for its own
      if (!isAllowedOrientation(orientation)) return;
      releaseOrientationsForScreen();
      allowedOrientationsForScreen(usual);
    };
  }, []);
}
