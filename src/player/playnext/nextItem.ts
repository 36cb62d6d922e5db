import type { MediaGroup, MediaItem, PipesEntry, PipesFeed } from '../../core/types/feed';

const DEFAULT_KEY = 'image_base';

export const getItem = (feed: PipesFeed | null | undefined): PipesEntry | undefined => feed?.entry?.[0];

/**
 * Returns the picture with the given key, else the one with the default key, else the first picture. Feeds
 * may contain a single group or item instead of a list.
 */
export const getImage =
  (key: unknown = DEFAULT_KEY) =>
  (entry: PipesEntry | undefined): string | undefined => {
    const items = listOf<MediaGroup>(entry?.media_group).flatMap((group) =>
      listOf<MediaItem>(group?.media_item),
    );
    const withKey = (wanted: unknown) => items.find((item) => item?.key === wanted);
    return (withKey(key) ?? withKey(DEFAULT_KEY) ?? items[0])?.src || undefined;
  };

const listOf = <T>(value: unknown): readonly T[] => (value ? ([value].flat() as T[]) : []);
