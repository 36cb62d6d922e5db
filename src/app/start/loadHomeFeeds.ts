import { homeRiverSelector } from '../../core/navigation/state';
import { appStore } from '../../core/store/appStore';
import { prefetchScreen } from '../../screens/river/feed/prefetch';

/**
 * Longer than for other screens, because a slow device is busy while it starts, and notices late that feeds
 * have arrived. Waiting is still faster than rendering the rows one by one.
 */
const LONGEST_WAIT = 300;

/** Loads the feeds of the home screen's rows. Resolves when the screen should be shown, even without them. */
export async function loadHomeFeeds(): Promise<void> {
  const home = homeRiverSelector({ rivers: appStore.get('rivers') });
  if (home) await prefetchScreen(home, { longestWait: LONGEST_WAIT });
}
