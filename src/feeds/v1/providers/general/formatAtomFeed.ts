import type { MediaGroup, PipesEntry, PipesFeed } from '../../../../core/types/feed';
import { toRecords } from '../../../toFeed';

/** Puts the images of a feed and its entries into lists. Each image gets its group's type and a key. */
export function formatAtomFeed(feed: PipesFeed): PipesFeed {
  const formatted = formatMediaGroup(feed);
  return formatted.entry ? { ...formatted, entry: formatted.entry.map(formatMediaGroup) } : formatted;
}

function formatMediaGroup<T extends PipesEntry | PipesFeed>(record: T): T {
  if (!record.media_group) return record;
  return { ...record, media_group: toRecords(record.media_group).map(formatGroup) };
}

function formatGroup(group: Record<string, unknown>): MediaGroup {
  if (!group.media_item) return group as unknown as MediaGroup;
  const items = toRecords(group.media_item).map((item) => ({
    ...item,
    type: group.type,
    key: 'key' in item ? item.key : `${group.type ?? ''}-${item.scale ?? ''}`,
  }));
  return { ...group, media_item: items } as unknown as MediaGroup;
}
