import type { ComponentType, Ref } from 'react';
import type { WebView as NativeWebView, WebViewNavigation, WebViewProps } from 'react-native-webview';
import type { HookProps } from '../types';

export type NavigationReport = Pick<
  WebViewNavigation,
  'loading' | 'canGoBack' | 'canGoForward' | 'title' | 'url'
>;

/** What the web view does on demand. */
export type WebViewHandle = Pick<NativeWebView, 'goBack' | 'goForward' | 'reload' | 'injectJavaScript'>;

export interface PageProps extends Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd'> {
  readonly ref?: Ref<WebViewHandle>;
  readonly uri: string | undefined;
  readonly headers?: Readonly<Record<string, string>>;
  /** The address that the page reported last. */
  readonly currentPageUrl: string;
  readonly hooksProps: HookProps;
  /** The origins whose pages may talk with the app. A stranger's page has none. */
  readonly bridgeOrigins: readonly string[];
  readonly userAgent?: string;
  readonly onNavigationStateChange?: (report: NavigationReport) => void;
}

export type PageView = ComponentType<PageProps>;
