import type { WebViewProps } from 'react-native-webview';
import type { PageHistory } from './PageHistory';

interface PageState {
  readonly url: string;
  readonly title?: string;
  readonly progress: number;
  readonly history?: PageHistory;
  /** False if the same page goes on, because its link has led to a file. */
  readonly isNew?: boolean;
}

export const stateOf = ({ url, title = '', progress, history }: PageState) =>
  ({
    url,
    title,
    progress,
    loading: progress < 1,
    canGoBack: history?.canGoBack ?? false,
    canGoForward: history?.canGoForward ?? false,
    navigationType: 'other',
    lockIdentifier: 0,
  }) as const;

// biome-ignore lint/suspicious/noExplicitAny: native events have members that a browser cannot provide
export const eventOf = (nativeEvent: object): any => ({ nativeEvent });

export function report(props: WebViewProps, state: PageState): void {
  const nativeEvent = stateOf(state);
  const event = eventOf(nativeEvent);

  if (nativeEvent.loading) props.onLoadStart?.(event);
  props.onLoadProgress?.(event);
  if (!nativeEvent.loading) {
    if (state.isNew) props.onLoad?.(event);
    props.onLoadEnd?.(event);
  }
  props.onNavigationStateChange?.(nativeEvent);
}

export const mayStart = (props: WebViewProps, url: string, navigationType: 'click' | 'other'): boolean =>
  props.onShouldStartLoadWithRequest?.({
    ...stateOf({ url, progress: 0 }),
    navigationType,
    isTopFrame: true,
  }) ?? true;

/** As on devices, `url` names the page that sent the message. Of a foreign page, only the origin is known. */
export const tell = ({ onMessage }: WebViewProps, message: { readonly data: string; readonly url: string }) =>
  onMessage?.(eventOf(message));
