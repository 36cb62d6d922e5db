import { homeRiverSelector } from '../../core/navigation/state';
import { appStore } from '../../core/store/appStore';
import { prefetchScreen } from '../../screens/river/feed/prefetch';

/** A slow device is so busy with starting that it hears late of feeds that have come. Drawn one by one, they take longer. */
const LONGEST_WAIT = 300;

/** Asks for the feeds of the home screen's rows. Completes once it should be drawn, with them or without. */
export async function loadHomeFeeds(): Promise<void> {
  const home = homeRiverSelector({ rivers: appStore.get('rivers') });
  if (home) await prefetchScreen(home, { longestWait: LONGEST_WAIT });
}
