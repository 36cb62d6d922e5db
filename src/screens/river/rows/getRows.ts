import type { UIComponentRecord } from '../../../core/types/configuration';
import type { PipesFeed } from '../../../core/types/feed';

/** A feed of feeds that has fewer entries than there are components leaves the last ones out. */
export function getRows(
  components: readonly UIComponentRecord[],
  feed?: PipesFeed,
): readonly UIComponentRecord[] {
  return feed ? components.slice(0, feed.entry?.length ?? 0) : components;
}
