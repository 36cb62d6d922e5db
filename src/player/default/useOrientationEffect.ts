/*
 * Passes the player's options on to the shared orientation hook, after working out when turning
 * the device must have no effect.
 */
import { noop } from 'es-toolkit';
import { useMobileOrientationEffect } from '../../core/layout/useMobileOrientationEffect';
import { useMemoizedIsTablet } from '../../core/utils/dimensions';
import { isTV } from '../../core/utils/platform';

interface OrientationOptions {
  readonly isTabletPortrait?: boolean;
  readonly docked: boolean;
  readonly toggleFullscreen?: (change: { fullscreen?: boolean }) => void;
  readonly disable: boolean;
  readonly skipInitialOrientationEffects?: boolean;
}

/** Enters and leaves full screen when a phone, or a tablet with a portrait layout, is turned. */
export function useOrientationEffect(options: OrientationOptions): void {
  const { toggleFullscreen = noop, docked, disable, skipInitialOrientationEffects = false } = options;
  // Only an explicit true in isTabletPortrait makes a tablet count as portrait; undefined leaves
  // it in landscape. The result is used twice: it switches the effects off and asks for landscape.
  const isTabletLandscape = useMemoizedIsTablet() && options.isTabletPortrait !== true;

  useMobileOrientationEffect({
    toggleFullscreen,
    docked,
    skipAllEffects: isTV() || disable || isTabletLandscape,
    orientationShouldBeLandscape: isTabletLandscape,
    skipInitialOrientationEffects,
  });
}
