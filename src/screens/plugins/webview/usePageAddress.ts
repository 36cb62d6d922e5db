import { useContext, useMemo } from 'react';
import type { PipesEntry } from '../../../core/types/feed';
import { getInflatedDataSourceUrl } from '../../../feeds/inflateUrl';
import { useFeedLoader } from '../../../feeds/useFeedLoader';
import { ConfigurationContext } from './contexts';

/** The opened entry's address, else that of the feed's first link, else the configured one. */
export function usePageAddress(screenData: unknown): string | undefined {
  const { data: source, general } = useContext(ConfigurationContext);
  const feedUrl = useMemo(
    () =>
      getInflatedDataSourceUrl({
        source: source?.source ?? '',
        mapping: source?.mapping ?? {},
        contexts: { entry: screenData },
      }),
    [source, screenData],
  );
  const { data: feed, loading } = useFeedLoader({ feedUrl });

  const opened = (screenData as PipesEntry | undefined)?.link?.href;
  if (opened) return opened;
  // the page stays at its first address, so that one waits for the feed
  if (feedUrl && loading) return undefined;
  const first = feed?.entry?.[0];
  return (first?.type?.value === 'link' && first.link?.href) || general.custom_url || undefined;
}
