import { homeRiverSelector } from '../../core/navigation/state';
import { appStore } from '../../core/store/appStore';
import { prefetchScreen } from '../../screens/river/prefetch';

/** Asks for the feeds of the home screen's rows. Completes once the requests are out: drawing would hold them up. */
export async function loadHomeFeeds(): Promise<void> {
  const home = homeRiverSelector({ rivers: appStore.get('rivers') });
  if (home && prefetchScreen(home)) await new Promise((resolve) => setTimeout(resolve));
}
