import type { UIComponentRecord } from '../../../core/types/configuration';
import type { PipesFeed } from '../../../core/types/feed';

/** In a feed of feeds, each entry names the feed of one component. Components without entry are left out. */
export function getRows(
  components: readonly UIComponentRecord[],
  feed?: PipesFeed,
): readonly UIComponentRecord[] {
  return feed ? components.slice(0, feed.entry?.length ?? 0) : components;
}
