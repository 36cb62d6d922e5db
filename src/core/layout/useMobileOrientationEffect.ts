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
  /** The device shows its player in landscape anyway. */
  readonly orientationShouldBeLandscape: boolean;
  /** Leaves a player as it opens, however the device is held. */
  readonly skipInitialOrientationEffects: boolean;
}

/** A phone turned on its side shows the player full screen; turned back, the player's details again. */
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
  const openOnItsSide = useEffectEvent(() => {
    if (!skipInitialOrientationEffects && currentOrientation() !== 'portrait') change(true);
  });

  // the screens behind it may stand upright
  useEffect(() => (isActive ? turnFreely() : undefined), [isActive]);

  useEffect(() => {
    openOnItsSide();
    const handle = addOrientationChangeListener((turn) => {
      if (!turn.physicalChange) return;
      if (orientationWasChangedFromPortraitToLandscape(turn)) change(true);
      if (orientationWasChangedFromLandscapeToPortrait(turn)) change(false);
    });
    return () => removeOrientationChangeListener(handle);
  }, []);
}
