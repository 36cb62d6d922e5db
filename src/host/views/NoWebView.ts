import { useEffect } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { hostPlatform } from '../device/platform';

/** An Apple TV shows no web pages. */
export const hasWebView = hostPlatform.name !== 'tvos';

/** Replaces the web view on devices without one: renders nothing, and reports that the page has failed. */
export function NoWebView({ source, onError }: WebViewProps): null {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the failure is reported once
  useEffect(() => {
    const url = source && 'uri' in source ? source.uri : '';
    const nativeEvent = { url, code: -1, description: 'This device shows no web pages' };
    onError?.({ nativeEvent } as Parameters<typeof onError>[0]);
  }, []);
  return null;
}
