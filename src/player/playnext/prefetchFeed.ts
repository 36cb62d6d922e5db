import { Image } from 'react-native';
import type { loadPipesData } from '../../feeds/loadPipesData';
import { getImage, getItem } from './nextItem';

/** Has the next item and its picture at hand before the card shows. */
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
      // shown anyway, once it is there
      if (picture) Image.prefetch(picture).catch(() => undefined);
    },
  });
}
