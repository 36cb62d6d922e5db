import { useContext, useEffect, useRef } from 'react';
import { AnalyticsContext, ConfigurationContext } from './contexts';

/** Reports to analytics which pages open and, if the page has a nav bar, how long the screen is shown. */
export function useBrowsingEvents(uri: string): void {
  const { postEvent, startTimedEvent } = useContext(AnalyticsContext);
  const { hide_webview_nav_bar } = useContext(ConfigurationContext).general;
  const posted = useRef('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the address changes
  useEffect(() => {
    if (uri && uri !== posted.current) postEvent('Loaded webview page', { URL: uri });
    posted.current = uri;
  }, [uri]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs whenever the screen is shown
  useEffect(() => (hide_webview_nav_bar ? undefined : startTimedEvent('Web View session started').stop), []);
}
