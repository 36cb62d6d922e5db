import { traitsOf } from '../../core/plugins/componentTraits';
import type { UIComponentRecord } from '../../core/types/configuration';
import { isEmptyOrNil } from '../../core/utils/empty';
import type { FeedState } from '../../screens/river/types';

/** Deals the group's entries out: to each child, in order, as many as it takes. */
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
    // a limit of 0 is none: that child shows the whole feed
    const entry = limit ? entries?.slice(start, offset) : entries;
    return { ...feedState, data: { ...feedState.data, entry } };
  });
}

/** The child that asks for the feed's next page: the last list or grid, before any copies. */
export const getPagingIndex = (children: readonly UIComponentRecord[]): number =>
  Math.max(
    0,
    children.findLastIndex((child) => traitsOf(child).asksForPages),
  );
