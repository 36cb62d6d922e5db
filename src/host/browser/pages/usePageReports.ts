import { useRef } from 'react';
import type { WebViewProps } from 'react-native-webview';
import type { PageHistory } from './PageHistory';
import type { FramedPage } from './pageKeys';
import { useEstimatedProgress } from './useEstimatedProgress';

type Navigation = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

/** Tells the app about the pages in a frame, as a native web view does. */
export function usePageReports(props: WebViewProps, history: PageHistory) {
  // the listeners of a page stay for many renders
  const latest = useRef(props);
  latest.current = props;
  const { start, stop } = useEstimatedProgress();

  const stateOf = (url: string, progress: number, title = '') =>
    ({
      url,
      title,
      progress,
      loading: progress < 1,
      canGoBack: history.canGoBack,
      canGoForward: history.canGoForward,
      navigationType: 'other',
      lockIdentifier: 0,
    }) as const;

  /** The app can't read pages of other servers: then `page` is missing. */
  const loadedStateOf = (page: FramedPage | undefined, url: string) =>
    stateOf(page?.location.href ?? url, 1, page?.document.title);

  return {
    /** Returns whether the app allows the frame to open an address. */
    mayStart: (url: string, navigationType: Navigation['navigationType']): boolean =>
      latest.current.onShouldStartLoadWithRequest?.({
        ...stateOf(url, 0),
        navigationType,
        isTopFrame: true,
      }) ?? true,

    reportStart(url: string) {
      const state = stateOf(url, 0);
      latest.current.onLoadStart?.(eventOf(state));
      latest.current.onLoadProgress?.(eventOf(state));
      latest.current.onNavigationStateChange?.(state);
      start((progress) => latest.current.onLoadProgress?.(eventOf(stateOf(url, progress))));
    },

    /** Reports a page that has arrived, but not all of its pictures. */
    reportArrival: (url: string) => latest.current.onNavigationStateChange?.(stateOf(url, 0)),

    reportLoad: (page: FramedPage | undefined, url: string) =>
      latest.current.onLoad?.(eventOf(loadedStateOf(page, url))),

    /** Reports that the app waits for nothing any more. */
    reportEnd(page: FramedPage | undefined, url: string) {
      stop();
      const state = loadedStateOf(page, url);
      latest.current.onLoadProgress?.(eventOf(state));
      latest.current.onLoadEnd?.(eventOf(state));
      latest.current.onNavigationStateChange?.(state);
    },

    /** As on devices, `url` names the page that sent the message. Of a foreign page, only the origin is known. */
    reportMessage: (data: string, url: string) => latest.current.onMessage?.(eventOf({ data, url })),
  };
}

// biome-ignore lint/suspicious/noExplicitAny: native events have members that a browser cannot provide
const eventOf = (nativeEvent: object): any => ({ nativeEvent });
