import { useEffect } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { hostPlatform } from '../device/platform';

/** An Apple TV shows no web pages. */
export const hasWebView = hostPlatform.name !== 'tvos';

/** Stands where the device has no web view: draws nothing, and tells that the page has failed. */
export function NoWebView({ source, onError }: WebViewProps): null {
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => {
    const url = source && 'uri' in source ? source.uri : '';
    const nativeEvent = { url, code: -1, description: 'This device shows no web pages' };
    onError?.({ nativeEvent } as Parameters<typeof onError>[0]);
  }, []);
  return null;
}
