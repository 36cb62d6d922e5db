import { homeRiverSelector } from '../../core/navigation/state';
import { appStore } from '../../core/store/appStore';
import { prefetchScreen } from '../../screens/river/feed/prefetch';

/** Asks for the feeds of the home screen's rows. Completes once it should be drawn, with them or without. */
export async function loadHomeFeeds(): Promise<void> {
  const home = homeRiverSelector({ rivers: appStore.get('rivers') });
  if (home) await prefetchScreen(home);
}
