import { useEffect } from 'react';
import { preloadRest } from '../../core/plugins/preload';
import { appStore } from '../../core/store/appStore';

/** The home screen's rows come first. */
const PRELOAD_DELAY = 3000;

/** Fetches what the other screens are drawn with and what plays, so that they open at once, even without a network. */
export function usePreloadedScreens(): void {
  useEffect(() => {
    const timer = setTimeout(() => void preloadRest(appStore.get('plugins')), PRELOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);
}
