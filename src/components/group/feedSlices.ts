import { traitsOf } from '../../core/plugins/componentTraits';
import type { UIComponentRecord } from '../../core/types/configuration';
import { isEmptyOrNil } from '../../core/utils/empty';
import type { FeedState } from '../../screens/river/types';

/** Divides the group's entries among its children. Each child gets the next entries, up to its item limit. */
export function getFeedSlices(
  children: readonly UIComponentRecord[],
  feedState: FeedState,
): readonly FeedState[] {
  const entries = feedState.data?.entry;
  let offset = 0;

  return children.map((child) => {
    if (!feedState.data || traitsOf(child).role === 'header') return feedState;
    const { rules } = child;
    const limit = isEmptyOrNil(rules?.item_limit) ? Number.POSITIVE_INFINITY : Number(rules?.item_limit);
    const start = offset;
    offset += limit;
    // a limit of 0 means no limit: the child shows the whole feed
    const entry = limit ? entries?.slice(start, offset) : entries;
    return { ...feedState, data: { ...feedState.data, entry } };
  });
}

/** Returns the index of the child that loads the feed's next page: the last list or grid. */
export const getPagingIndex = (children: readonly UIComponentRecord[]): number =>
  Math.max(
    0,
    children.findLastIndex((child) => traitsOf(child).asksForPages),
  );
