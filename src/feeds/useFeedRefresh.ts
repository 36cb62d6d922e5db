import { useEffect } from 'react';
import type { UIComponentRecord } from '../core/types/configuration';
import { hooksLogger } from '../core/utils/logger';
import type { LoadedFeed } from './useFeedLoader';

const feedRefreshLogger = hooksLogger.addSubsystem('feed-refresh');

const DEFAULT_INTERVAL = 60;
const SHORTEST_INTERVAL = 5;

/** The ids of components that were unmounted. Their feeds reload at once when they are mounted again. */
const stopped = new Set<string>();

/** Reloads a component's feed at regular intervals, if the component's rules switch this on. */
export function useFeedRefresh({
  reloadData,
  component,
}: {
  reloadData: LoadedFeed['reloadData'];
  component: UIComponentRecord;
}): void {
  const interval = refreshingInterval(component.rules);

  useEffect(() => {
    if (!interval) return;

    if (Number(interval) < SHORTEST_INTERVAL) {
      feedRefreshLogger.warning(
        `You set your feed refresh interval to ${interval} when minimum value is 5seconds.Your feed will refresh after 5seconds.`,
      );
    }
    if (typeof reloadData !== 'function') {
      feedRefreshLogger.warning("reloadData function is undefined, feed refresh feature won't work properly");
    }
    if (stopped.has(component.id)) reloadData?.();

    const seconds = Math.max(Number(interval) || DEFAULT_INTERVAL, SHORTEST_INTERVAL);
    const timer = setInterval(() => reloadData?.(), seconds * 1000);
    return () => {
      // a timer without `reloadData` ends when the feed's first load starts, so that the feed is new
      if (reloadData) stopped.add(component.id);
      clearInterval(timer);
    };
  }, [reloadData, interval, component.id]);
}

/** The configured interval in seconds, or undefined if refreshing is switched off. */
function refreshingInterval(rules: UIComponentRecord['rules']): unknown {
  const isOn = rules?.enable_data_refreshing === true || rules?.enable_data_refreshing === 'true';
  const { refreshing_interval: interval = DEFAULT_INTERVAL } = rules ?? {};
  return isOn && interval !== '0' ? interval : undefined;
}
