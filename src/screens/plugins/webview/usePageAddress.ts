import { useContext, useMemo, useRef } from 'react';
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
  const address = useRef<string>(undefined);

  const opened = (screenData as PipesEntry | undefined)?.link?.href;
  if (opened) return opened;
  // The page keeps its first address, which must therefore wait for the feed. The feed may load again while somebody
  // is typing in the page, for example when the network returns.
  if (!address.current && !(feedUrl && loading)) {
    const first = feed?.entry?.[0];
    address.current = (first?.type?.value === 'link' && first.link?.href) || general.custom_url || undefined;
  }
  return address.current;
}
