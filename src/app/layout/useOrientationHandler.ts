import { useLayoutEffect } from 'react';
import {
  allowedOrientationsForScreen,
  getOrientation,
  isAllowedOrientation,
  type OrientationName,
  releaseOrientationsForScreen,
} from '../../core/layout/orientation';
import type { ScreenData } from '../../core/navigation/types';
import { findPluginByType } from '../../core/plugins/lookup';
import { appStore } from '../../core/store/appStore';
import { useIsTablet } from '../../core/utils/dimensions';

/** Locks the device to the screen's orientation, also when the user returns to the screen. */
export function useOrientationHandler(pathname: string, screenData: ScreenData | undefined): void {
  const isTablet = useIsTablet();
  const turnsFreely = isTablet && !appStore.get('appData').isTabletPortrait;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the orientation is set only when a screen opens
  useLayoutEffect(() => {
    const target = turnsFreely ? 'landscapeSensor' : orientationFor(pathname, screenData);
    if (!target || (isAllowedOrientation(target) && !turnsFreely)) return;
    releaseOrientationsForScreen();
    allowedOrientationsForScreen(target);
  }, [pathname]);
}

/** The orientation for a screen. Undefined if the screen keeps the current orientation. */
function orientationFor(pathname: string, screenData: ScreenData | undefined): OrientationName | undefined {
  if (pathname.includes('/playable')) {
    const player = findPluginByType('player', appStore.get('plugins'), { returnFullObject: true });
    const configuration = player.configuration as { screen_orientation?: string } | null | undefined;
    return getOrientation(configuration?.screen_orientation) ?? 'landscapeSensor';
  }
  const { screen_orientation } = (screenData?.general ?? {}) as { screen_orientation?: string };
  return screen_orientation ? (getOrientation(screen_orientation) ?? 'portrait') : undefined;
}
