/*
 * Shows a web page in an `iframe`, behind the props and methods of the native `WebView`. The app
 * is asked about an address first, and its consent renders the frame. The frame's `load` event
 * then leads to `finishLoading`, which connects the page if it can be reached, records the visit
 * and reports to the app. Going back and forward relies on this record of visited pages.
 */
import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebView as NativeWebView, WebViewProps } from 'react-native-webview';
import { connectPage, pageAt, pageOf, type Visited } from './browser/framedPage';
import { isOpenable } from './guardedLinking';

type Handle = Pick<NativeWebView, 'goBack' | 'goForward' | 'reload' | 'injectJavaScript'>;

/**
 * A web page in a frame. A page of the app's own origin has the native view's bridge; any other must post its messages
 * to `parent`. Frames send no headers of the app's.
 */
export function WebView({ ref, ...props }: WebViewProps & { ref?: Ref<Handle> }) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Holds the props of the last render. The message listener below is added once, and would
  // otherwise keep calling the callbacks of the first render.
  const latest = useRef(props);
  latest.current = props;

  const address = addressOf(props);
  const isAllowed = useStartOf(address, latest);
  const { arriveAt, moveBy } = useVisitedPages(frame);

  useImperativeHandle(ref, () => ({
    goBack: () => moveBy(-1),
    goForward: () => moveBy(1),
    reload: () => pageOf(frame.current)?.location.reload(),
    injectJavaScript: (script) => pageOf(frame.current)?.eval(script),
  }));

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      // Any window can post messages to this page, so the sender must be this frame's window. Data
      // other than text is dropped.
      if (source === frame.current?.contentWindow && typeof data === 'string') tell(latest.current, data);
    };
    globalThis.addEventListener('message', hear);
    return () => globalThis.removeEventListener('message', hear);
  }, []);

  const finishLoading = () => {
    const page = pageOf(frame.current);
    // If `pageOf` gives no page, the address that was asked for is reported, because the frame's
    // current one is unknown.
    const url = page?.location.href ?? address ?? '';
    if (page) {
      const { injectedJavaScriptBeforeContentLoaded, injectedJavaScript } = latest.current;
      connectPage(page, {
        scripts: [injectedJavaScriptBeforeContentLoaded, injectedJavaScript],
        onMessage: (data) => tell(latest.current, data),
        // Links in a connected page are put to the same question as the first address, but as a
        // `click`.
        mayFollow: (link) => mayStart(latest.current, link, 'click'),
      });
    }
    // `arriveAt` records the visit before the report is made, so `canGoBack` and `canGoForward`
    // already count this page.
    report(latest.current, { url, isLoading: false, title: page?.document.title, visited: arriveAt(url) });
  };

  return (
    <View style={[styles.fill, props.style]} testID={props.testID}>
      {isAllowed ? (
        <iframe
          ref={frame}
          src={address}
          title="Web page"
          allow="autoplay; fullscreen"
          sandbox={usesBridge(props) ? undefined : SANDBOX}
          scrolling={props.scrollEnabled === false ? 'no' : undefined}
          style={frameStyle}
          onLoad={finishLoading}
        />
      ) : null}
    </View>
  );
}

/** A page that the app neither hears nor scripts gets no hold on the app's own page either. */
const SANDBOX = 'allow-scripts allow-forms allow-popups allow-presentation';

/**
 * One of these props is enough to leave out the `sandbox` attribute. Without `allow-same-origin`,
 * a sandbox gives even a page of the app's own origin a foreign one, and the bridge could not
 * reach into it.
 */
const usesBridge = (props: WebViewProps) =>
  Boolean(props.onMessage || props.injectedJavaScript || props.injectedJavaScriptBeforeContentLoaded);

function addressOf({ source }: WebViewProps): string | undefined {
  const address = source && 'uri' in source ? source.uri : undefined;
  // An address that is not openable counts as no address, so the app isn't asked about it.
  return address && isOpenable(address) ? address : undefined;
}

/** Asks the app about each new address before it loads. */
function useStartOf(address: string | undefined, latest: RefObject<WebViewProps>): boolean {
  const [isAllowed, setAllowed] = useState(false);
  // Runs for a new address, not for each render: `latest` is a ref and stays the same object, so
  // new callbacks alone do not repeat the question.
  useEffect(() => {
    if (!address) return;
    const isNowAllowed = mayStart(latest.current, address, 'other');
    setAllowed(isNowAllowed);
    if (isNowAllowed) report(latest.current, { url: address, isLoading: true });
  }, [address, latest]);
  return isAllowed;
}

function useVisitedPages(frame: RefObject<HTMLIFrameElement | null>) {
  const visited = useRef<Visited>({ pages: [], index: -1 });
  return {
    arriveAt(url: string): Visited {
      visited.current = pageAt(visited.current, url);
      return visited.current;
    },
    moveBy(step: number): void {
      const { pages, index } = visited.current;
      // At either end of the list there is no target, and nothing happens: from index 0, a step of
      // -1 reads `pages[-1]`, which is undefined.
      const target = pages[index + step];
      if (!target) return;
      // The index moves before the frame loads. With the pages a, b, c and index 2, going back
      // sets index 1 and loads b; when b has loaded, `arriveAt` starts from a record that already
      // points to it.
      visited.current = { pages, index: index + step };
      // leaves no trace in the app's own history
      pageOf(frame.current)?.location.replace(target);
    },
  };
}

interface Loading {
  readonly url: string;
  readonly isLoading: boolean;
  readonly title?: string;
  readonly visited?: Visited;
}

/**
 * Calls the app's callbacks in a fixed order: `onLoadStart` and progress 0 at the start, progress
 * 1, `onLoad` and `onLoadEnd` at the end, and `onNavigationStateChange` last in both cases. With
 * three visited pages and index 1, the app can go both ways; without `visited`, neither.
 */
function report(props: WebViewProps, { url, isLoading, title = '', visited }: Loading): void {
  const nativeEvent = {
    url,
    title,
    loading: isLoading,
    progress: isLoading ? 0 : 1,
    canGoBack: visited !== undefined && visited.index > 0,
    canGoForward: visited !== undefined && visited.index < visited.pages.length - 1,
    navigationType: 'other',
    lockIdentifier: 0,
  } as const;
  // biome-ignore lint/suspicious/noExplicitAny: a native event has members that no page has
  const event = { nativeEvent } as any;

  if (isLoading) props.onLoadStart?.(event);
  props.onLoadProgress?.(event);
  if (!isLoading) {
    props.onLoad?.(event);
    props.onLoadEnd?.(event);
  }
  props.onNavigationStateChange?.(nativeEvent);
}

function mayStart(props: WebViewProps, url: string, navigationType: 'click' | 'other'): boolean {
  const request = {
    url,
    navigationType,
    isTopFrame: true,
    loading: true,
    title: '',
    canGoBack: false,
    canGoForward: false,
    lockIdentifier: 0,
  };
  // Without a callback, or if it returns undefined, the page may load. An explicit `false` stops
  // it.
  return props.onShouldStartLoadWithRequest?.(request) ?? true;
}

const tell = ({ onMessage }: WebViewProps, data: string) =>
  // biome-ignore lint/suspicious/noExplicitAny: a native event has members that no page has
  onMessage?.({ nativeEvent: { data } } as any);

const frameStyle = { width: '100%', height: '100%', border: 0 };

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
