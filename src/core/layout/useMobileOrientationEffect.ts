import { useEffect, useEffectEvent } from 'react';
import {
  addOrientationChangeListener,
  currentOrientation,
  orientationWasChangedFromLandscapeToPortrait,
  orientationWasChangedFromPortraitToLandscape,
  removeOrientationChangeListener,
  turnFreely,
} from './orientation';

interface OrientationEffectOptions {
  readonly toggleFullscreen: (change: { fullscreen: boolean }) => void;
  readonly docked: boolean;
  readonly skipAllEffects: boolean;
  /** The device always shows its player in landscape. */
  readonly orientationShouldBeLandscape: boolean;
  /** Keeps the player in the mode it opens in, even if the device is already turned to landscape. */
  readonly skipInitialOrientationEffects: boolean;
}

/**
 * Shows the player full screen when the phone is turned to landscape, and with its details when the phone is
 * turned back.
 */
export function useMobileOrientationEffect({
  toggleFullscreen,
  docked,
  skipAllEffects,
  orientationShouldBeLandscape,
  skipInitialOrientationEffects,
}: OrientationEffectOptions): void {
  const isActive = !skipAllEffects && !docked && !orientationShouldBeLandscape;
  const change = useEffectEvent((fullscreen: boolean) => {
    if (isActive) toggleFullscreen({ fullscreen });
  });
  const openInLandscape = useEffectEvent(() => {
    if (!skipInitialOrientationEffects && currentOrientation() !== 'portrait') change(true);
  });

  // the screens behind the player may be locked to portrait
  useEffect(() => (isActive ? turnFreely() : undefined), [isActive]);

  useEffect(() => {
    openInLandscape();
    const handle = addOrientationChangeListener((turn) => {
      if (!turn.physicalChange) return;
      if (orientationWasChangedFromPortraitToLandscape(turn)) change(true);
      if (orientationWasChangedFromLandscapeToPortrait(turn)) change(false);
    });
    return () => removeOrientationChangeListener(handle);
  }, []);
}
