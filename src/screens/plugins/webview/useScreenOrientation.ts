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

/** Sets the page's configured orientation. When a page in landscape closes, the usual orientation returns. */
export function useScreenOrientation(): void {
  const { screen_orientation } = useContext(ConfigurationContext).general;
  const { deviceInfo } = useDimensions('window', { deviceInfo: true });
  const { appData } = usePickFromState('appData');
  const usual = deviceInfo.isTablet && !appData.isTabletPortrait ? 'landscapeSensor' : 'portrait';

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only on mount, not when the device turns
  useEffect(() => {
    const orientation = getOrientation(screen_orientation);
    if (!orientation) return;
    allowedOrientationsForScreen(orientation);
    if (!orientation.includes('landscape')) return;
    return () => {
      // if another orientation is allowed now, the next screen has set it
      if (!isAllowedOrientation(orientation)) return;
      releaseOrientationsForScreen();
      allowedOrientationsForScreen(usual);
    };
  }, []);
}
