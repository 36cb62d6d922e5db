import { useEffect } from 'react';
import { preloadPlugins } from '../../core/plugins/preloadPlugins';
import { appStore } from '../../core/store/appStore';
import { isTV } from '../../core/utils/platform';
import { OpenModal } from '../../menus/modal/ModalProvider';
import { VideoModal } from '../../player/loadedViews';
import { builtIn } from '../start/builtIn';

/** The home screen's rows come first. */
const PRELOAD_DELAY = 3000;

/** Fetches what the other screens are drawn with and what plays, so that they open at once, even without a network. */
export function usePreloadedScreens(): void {
  useEffect(() => {
    const timer = setTimeout(preloadLaterScreens, PRELOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);
}

function preloadLaterScreens(): void {
  const { rivers, cellStyles, plugins } = appStore.getState();
  const players = plugins.filter(({ type }) => type === 'player').map(({ identifier }) => identifier);
  void preloadPlugins([rivers, cellStyles, players], plugins);
  if (!isTV()) void VideoModal.preload();
  void OpenModal.preload();
  // a later start may have no network
  void builtIn.preload();
}
