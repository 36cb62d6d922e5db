import type { MediaGroup, MediaItem, PipesEntry, PipesFeed } from '../../../core/types/feed';

/** A feed whose images, and those of its entries, stand in lists and have their group's type and a key. */
export function formatAtomFeed(feed: PipesFeed): PipesFeed {
  const formatted = formatMediaGroup(feed);
  return formatted.entry ? { ...formatted, entry: formatted.entry.map(formatMediaGroup) } : formatted;
}

export function formatMediaGroup<T extends PipesEntry | PipesFeed>(record: T): T {
  if (!record.media_group) return record;
  return { ...record, media_group: toList(record.media_group as MediaGroup).map(formatGroup) };
}

function formatGroup(group: MediaGroup): MediaGroup {
  if (!group.media_item) return group;
  const items = toList(group.media_item).map((item: MediaItem) => ({
    ...item,
    type: group.type,
    key: 'key' in item ? item.key : `${group.type ?? ''}-${item.scale ?? ''}`,
  }));
  return { ...group, media_item: items };
}

const toList = <T>(value: T | readonly T[]): readonly T[] => (Array.isArray(value) ? value : [value as T]);
