import { useContext, useEffect, useRef } from 'react';
import { AnalyticsContext, ConfigurationContext } from './contexts';

/** Tells analytics which pages are seen and, where the page has its nav bar, for how long. */
export function useBrowsingEvents(uri: string): void {
  const { postEvent, startTimedEvent } = useContext(AnalyticsContext);
  const { hide_webview_nav_bar } = useContext(ConfigurationContext).general;
  const posted = useRef('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each address
  useEffect(() => {
    if (uri && uri !== posted.current) postEvent('Loaded webview page', { URL: uri });
    posted.current = uri;
  }, [uri]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each showing
  useEffect(() => (hide_webview_nav_bar ? undefined : startTimedEvent('Web View session started').stop), []);
}
