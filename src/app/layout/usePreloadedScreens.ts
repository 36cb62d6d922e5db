import { useEffect } from 'react';
import { untilConnected } from '../../core/network/connection';
import { preloadRest } from '../../core/plugins/preload';
import { appStore } from '../../core/store/appStore';
import { HandlePlayable } from '../../player/views';

/** The home screen's rows come first. */
const PRELOAD_DELAY = 3000;

/** Fetches what plays, then what the other screens are drawn with, so that they open at once, even without a network. */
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
