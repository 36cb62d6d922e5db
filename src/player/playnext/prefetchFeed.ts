import { Image } from 'react-native';
import type { loadPipesData } from '../../feeds/loadPipesData';
import { getImage, getItem } from './nextItem';

/** Loads the next item and its picture before the play-next card appears. */
export function prefetchFeed(
  configuration: unknown,
  load: typeof loadPipesData | undefined,
  feedUrl: string | undefined,
): void {
  if (!feedUrl || !load) return;
  const { configurationFields } = (configuration ?? {}) as { configurationFields?: Record<string, unknown> };
  load(feedUrl, {
    callback: (feed, error) => {
      const picture = !error && getImage(configurationFields?.image_thumbnail_key)(getItem(feed));
      // an error is ignored, because the card loads the picture again
      if (picture) Image.prefetch(picture).catch(() => undefined);
    },
  });
}
