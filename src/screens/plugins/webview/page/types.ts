import type { ComponentType, Ref } from 'react';
import type { WebView as NativeWebView, WebViewNavigation, WebViewProps } from 'react-native-webview';
import type { HookProps } from '../types';

export type NavigationReport = Pick<
  WebViewNavigation,
  'loading' | 'canGoBack' | 'canGoForward' | 'title' | 'url'
>;

/** The functions of the web view that other components call. */
export type WebViewHandle = Pick<NativeWebView, 'goBack' | 'goForward' | 'reload' | 'injectJavaScript'>;

export interface PageProps extends Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd'> {
  readonly ref?: Ref<WebViewHandle>;
  readonly uri: string | undefined;
  readonly headers?: Readonly<Record<string, string>>;
  /** The address that the page reported last. */
  readonly currentPageUrl: string;
  readonly hooksProps: HookProps;
  /** The origins whose pages may send messages to the app. Empty if the app does not trust the page. */
  readonly bridgeOrigins: readonly string[];
  readonly userAgent?: string;
  readonly onNavigationStateChange?: (report: NavigationReport) => void;
}

export type PageView = ComponentType<PageProps>;
