import { useContext, useMemo } from 'react';
import type { PipesEntry } from '../../../core/types/feed';
import { getInflatedDataSourceUrl } from '../../../feeds/inflateUrl';
import { useFeedLoader } from '../../../feeds/useFeedLoader';
import { ConfigurationContext } from './contexts';

/** Returns the address of the opened entry, of the first link in the feed, or from the configuration. */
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
  // the web view keeps its first address, so it must wait for the feed
  if (feedUrl && loading) return undefined;
  const first = feed?.entry?.[0];
  return (first?.type?.value === 'link' && first.link?.href) || general.custom_url || undefined;
}
