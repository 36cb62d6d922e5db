import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebView as NativeWebView, WebViewNavigation, WebViewProps } from 'react-native-webview';
import { connectPage, pageAt, pageOf } from './browser/framedPage';
import { isOpenable } from './guardedLinking';

type Handle = Pick<NativeWebView, 'goBack' | 'goForward' | 'reload' | 'injectJavaScript'>;

/**
 * A web page in a frame. A page of the app's own origin has the native view's bridge; any other must post its messages
 * to `parent`. Frames send no headers of the app's.
 */
export function WebView({ ref, ...props }: WebViewProps & { ref?: Ref<Handle> }) {
  const { source, style, testID } = props;
  const uri = source && 'uri' in source ? source.uri : undefined;
  const address = uri && isOpenable(uri) ? uri : undefined;

  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  const [visited, setVisited] = useState({ pages: [] as readonly string[], index: -1 });
  const [isAllowed, setAllowed] = useState(false);

  const report = (isLoading: boolean, url: string, { pages, index } = visited) => {
    const event = {
      nativeEvent: {
        url,
        loading: isLoading,
        title: pageOf(frame.current)?.document.title ?? '',
        canGoBack: index > 0,
        canGoForward: index < pages.length - 1,
        navigationType: 'other',
        lockIdentifier: 0,
        progress: isLoading ? 0 : 1,
      },
    };
    const { onLoadStart, onLoadProgress, onLoad, onLoadEnd, onNavigationStateChange } = latest.current;
    // biome-ignore lint/suspicious/noExplicitAny: a native event has members that no page has
    const native = event as any;
    if (isLoading) onLoadStart?.(native);
    onLoadProgress?.(native);
    if (!isLoading) onLoad?.(native);
    if (!isLoading) onLoadEnd?.(native);
    onNavigationStateChange?.(event.nativeEvent as WebViewNavigation);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each address
  useEffect(() => {
    if (!address) return;
    const mayLoad = mayStart(latest.current, address, 'other');
    setAllowed(mayLoad);
    if (mayLoad) report(true, address);
  }, [address]);

  useEffect(() => {
    const hear = ({ source: sender, data }: MessageEvent) => {
      if (sender === frame.current?.contentWindow && typeof data === 'string') tell(latest.current, data);
    };
    globalThis.addEventListener('message', hear);
    return () => globalThis.removeEventListener('message', hear);
  }, []);

  const moveBy = (step: number) => {
    const target = visited.pages[visited.index + step];
    if (!target) return;
    setVisited({ ...visited, index: visited.index + step });
    // leaves no trace in the app's own history
    pageOf(frame.current)?.location.replace(target);
  };

  useImperativeHandle(ref, () => ({
    goBack: () => moveBy(-1),
    goForward: () => moveBy(1),
    reload: () => pageOf(frame.current)?.location.reload(),
    injectJavaScript: (script) => pageOf(frame.current)?.eval(script),
  }));

  const onLoad = () => {
    const page = pageOf(frame.current);
    const url = page?.location.href ?? address ?? '';
    const now = pageAt(visited, url);
    setVisited(now);
    if (page) {
      connectPage(page, {
        scripts: [latest.current.injectedJavaScriptBeforeContentLoaded, latest.current.injectedJavaScript],
        onMessage: (data) => tell(latest.current, data),
        mayFollow: (link) => mayStart(latest.current, link, 'click'),
      });
    }
    report(false, url, now);
  };

  return (
    <View style={[styles.fill, style]} testID={testID}>
      {isAllowed ? (
        <iframe
          ref={frame}
          src={address}
          title="Web page"
          style={frameStyle}
          sandbox={usesBridge(props) ? undefined : SANDBOX}
          onLoad={onLoad}
        />
      ) : null}
    </View>
  );
}

function mayStart(
  { onShouldStartLoadWithRequest }: WebViewProps,
  url: string,
  navigationType: 'click' | 'other',
): boolean {
  const request = { url, navigationType, isTopFrame: true, loading: true, title: '' };
  // biome-ignore lint/suspicious/noExplicitAny: a native request has members that no page has
  return onShouldStartLoadWithRequest?.(request as any) ?? true;
}

const tell = ({ onMessage }: WebViewProps, data: string) =>
  // biome-ignore lint/suspicious/noExplicitAny: a native event has members that no page has
  onMessage?.({ nativeEvent: { data } } as any);

/** A page that the app neither hears nor scripts gets no hold on the app's own page either. */
const SANDBOX = 'allow-scripts allow-forms allow-popups allow-presentation';

const usesBridge = (props: WebViewProps) =>
  Boolean(props.onMessage || props.injectedJavaScript || props.injectedJavaScriptBeforeContentLoaded);

const frameStyle = { width: '100%', height: '100%', border: 0 };

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
