import { useEffect } from 'react';
import { untilConnected } from '../../core/network/connection';
import { preloadRest } from '../../core/plugins/preload';
import { appStore } from '../../core/store/appStore';
import { HandlePlayable } from '../../player/views';

/** Leaves the home screen's rows time to load first. */
const PRELOAD_DELAY = 3000;

/** Loads the code of the player and of all other screens, which then open at once, even while offline. */
export function usePreloadedScreens(): void {
  useEffect(() => {
    const preload = async () => {
      await untilConnected();
      await HandlePlayable.preload();
      await preloadRest(appStore.get('plugins'));
    };
    const timer = setTimeout(() => void preload(), PRELOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);
}
