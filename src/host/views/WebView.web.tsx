import { once } from 'es-toolkit';
import {
  type Ref,
  type SyntheticEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebView as NativeWebView, WebViewProps } from 'react-native-webview';
import { isForeign, isOwn, isPage, responds, withoutHash } from '../browser/pages/addresses';
import {
  connectPage,
  downloadFile,
  type FetchedPage,
  fetchPage,
  isConnected,
  isEmpty,
  pageOf,
  restorePlace,
  watchPresses,
  writePage,
} from '../browser/pages/framedPage';
import { PageHistory } from '../browser/pages/PageHistory';
import { enterPage, type FramedPage } from '../browser/pages/pageKeys';
import { usePageReports } from '../browser/pages/usePageReports';
import { hostPlatform } from '../device/platform';
import { reportLoaded, useRetry } from '../retries';
import { hasWebView, NoWebView } from './NoWebView';

export { hasWebView };

interface Handle
  extends Pick<NativeWebView, 'goBack' | 'goForward' | 'reload' | 'injectJavaScript' | 'requestFocus'> {
  /** Whether the page keeps all keys while it has the focus, even the back key. */
  keepsKeys(): boolean;
}

/** The result of `fetchPage`, or `lost` if the server was out of reach. */
type Answer = FetchedPage | 'file' | 'frame' | 'lost';

interface ShownPage {
  /** The requested address. The frame may show another page by now, for example after a form. */
  readonly url: string;
  /** Each page gets a new frame. */
  readonly id: number;
  /** Missing if the frame loads the address by itself. */
  readonly content: FetchedPage | undefined;
  /** Whether the server was out of reach. */
  readonly isLost: boolean;
  /** False if the previous page has opened this page by itself, and after Back, Forward and a reload. */
  readonly isNew: boolean;
}

interface AwaitedPage {
  readonly url: string;
  /** Requests the page once. Is called after the next render, in which the app gives the headers for a link. */
  readonly request: () => Promise<Answer>;
  /** Whether the viewer goes back or forward to this page. */
  readonly isFromHistory: boolean;
}

/**
 * A web page in an `iframe`. Pages of the app's own origin get everything that the native web view offers.
 * Pages of other origins get no headers and no scripts from the app, and must post their messages to
 * `parent`.
 */
function FramedWebView({ ref, ...props }: WebViewProps & { ref?: Ref<Handle> }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [history] = useState(() => new PageHistory());
  /** The headers that the app gave for an address. Back needs them again. */
  const [headers] = useState(() => new Map<string, Record<string, string>>());
  /** How far down each page was last scrolled, by its address. Back leads to the same place. */
  const [places] = useState(() => new Map<string, number>());
  const { mayStart, reportStart, reportArrival, reportLoad, reportEnd, reportMessage } = usePageReports(
    props,
    history,
  );
  const [shown, setShown] = useState<ShownPage>();
  /** The next page. Until it arrives, the previous page stays in the frame. */
  const [awaited, setAwaited] = useState<AwaitedPage>();
  /** The newest values, for a page's listeners, and for events that come before React renders again. */
  const latest = useRef({ props, awaited });
  latest.current.props = props;
  const address = addressOf(props);

  const expectPage = (next: AwaitedPage | undefined) => {
    latest.current.awaited = next;
    setAwaited(next);
  };
  const announce = (url: string, isFromHistory = false) => {
    reportStart(url);
    expectPage({ url, isFromHistory, request: once(() => fetchAnswer(url)) });
  };
  const fetchAnswer = async (url: string): Promise<Answer> => {
    const { source } = latest.current.props;
    if (source && 'uri' in source && source.headers)
      headers.set(source.uri, source.headers as Record<string, string>);
    if (!usesBridge(latest.current.props) || !isOwn(url)) return 'frame';
    return fetchPage(url, headers.get(url)).catch(() => 'lost');
  };

  /** Opens an address if the app allows it. */
  const open = (url: string, navigationType: 'click' | 'other') => {
    // the viewer or a script may ask for the same page again before it arrives
    if (url === latest.current.awaited?.url) return;
    if (mayStart(url, navigationType) && isPage(url)) announce(url);
  };
  const move = (step: -1 | 1) => {
    const url = history.move(step);
    if (url) announce(url, true);
  };
  const reloadShown = () => {
    const current = pageOf(frame.current)?.location.href;
    // at first, the frame has the address of an empty page
    const url = current?.startsWith('http') ? current : shown?.url;
    history.isReplacing = true; // the server may lead to another page
    if (url) announce(url);
  };

  useImperativeHandle(ref, () => ({
    goBack: () => move(-1),
    goForward: () => move(1),
    reload: () => (awaited ? announce(awaited.url, awaited.isFromHistory) : reloadShown()),
    requestFocus() {
      frame.current?.focus();
      // an open dialog keeps the focus, and returns it when it closes
      if (document.activeElement !== frame.current) return;
      const page = pageOf(frame.current);
      if (page && hostPlatform.isTV) enterPage(page);
    },
    keepsKeys: () => pageOf(frame.current) === undefined,
    injectJavaScript: (script) => pageOf(frame.current)?.eval(script),
  }));

  // effects run again when a hidden screen is shown again, which must not load its page a second time
  const lastAddress = useRef<string>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link in the page may already load the address
  useEffect(() => {
    const newest = awaited ?? shown;
    if (address && address !== lastAddress.current && address !== newest?.url) open(address, 'other');
    lastAddress.current = address;
  }, [address]);

  /** Makes Back work from now on, before the pictures of the page have loaded. */
  const addToHistory = (url: string) => {
    history.add(url);
    reportArrival(url);
  };

  /** Does nothing if another page is shown by now. */
  const setLost = (isLost: boolean) =>
    setShown((last) => (last && last.id === shown?.id ? { ...last, isLost } : last));

  const connect = (page: FramedPage) => {
    page.addEventListener('scroll', () => places.set(withoutHash(page.location.href), page.scrollY));
    const wasPressed = watchPresses(page);
    /** Lets Back skip a page in which nobody has pressed anything: it would only open the next page again. */
    const leave = () => {
      history.isReplacing = !wasPressed();
    };
    // whoever sends a form, for example, no longer wants the page of a link pressed before
    const dropAwaited = () => {
      if (!latest.current.awaited || latest.current.awaited.isFromHistory) return;
      expectPage(undefined);
      reportEnd(page, page.location.href);
    };
    page.addEventListener('beforeunload', dropAwaited);
    page.addEventListener('submit', ({ defaultPrevented }) => {
      // iPhones have no `beforeunload`. With the Navigation API, the app opens the results of a search.
      if (!defaultPrevented && !page.navigation) dropAwaited();
    });
    connectPage(page, {
      script: latest.current.props.injectedJavaScriptBeforeContentLoaded,
      onMessage: (data) => reportMessage(data, page.location.href),
      open(url, navigationType) {
        // some pages open another page every second, which must not cancel Back
        if (latest.current.awaited?.isFromHistory) return;
        leave();
        open(url, navigationType);
      },
      async onLeave(next) {
        if (frame.current?.contentWindow !== page) return;
        leave();
        const { href } = page.location;
        reportStart(href);
        setTimeout(connectNextPage, 0, page); // the frame has the next page only after this event
        // The app can read neither the browser's error page nor a page of another server, to which a form may lead.
        // The page is lost only if no server responds.
        const isInReach = (await responds(href)) || (next && isForeign(next) && (await responds(next)));
        if (!isInReach && !page.closed && !pageOf(frame.current)) setLost(true);
      },
    });
  };

  /** Connects a page that the frame has opened by itself, without waiting for its pictures. */
  const connectNextPage = (page: FramedPage) => {
    if (pageOf(frame.current) !== page || isConnected(page)) return;
    if (!latest.current.awaited) addToHistory(page.location.href);
    connect(page);
  };

  /** Shows the page that has arrived, or downloads the file. */
  const receive = useEffectEvent(({ url, isFromHistory }: AwaitedPage, answer: Answer) => {
    expectPage(undefined);
    if (answer === 'file') {
      downloadFile(url);
      setLost(false);
      reportEnd(pageOf(frame.current), shown?.url ?? url);
      return;
    }
    const content = typeof answer === 'object' ? answer : undefined;
    // Links lead to the top of a page. Back leads to the place that was left, also after an outage.
    if (!isFromHistory && !shown?.isLost) places.delete(withoutHash(content?.url ?? url));
    const isNew = !history.isReplacing;
    setShown((last) => ({ url, id: (last?.id ?? 0) + 1, content, isLost: answer === 'lost', isNew }));
    addToHistory(content?.url ?? url);
    history.isReplacing = !content; // the server may lead the frame to another address
  });

  // runs again when a hidden screen is shown again: nothing arrives while nobody looks
  useEffect(() => {
    if (!awaited) return undefined;
    let isOutdated = false;
    void awaited.request().then((answer) => {
      if (!isOutdated && latest.current.awaited === awaited) receive(awaited, answer);
    });
    return () => {
      isOutdated = true;
    };
  }, [awaited]);

  useRetry(shown?.url, shown?.isLost ? shown : undefined, () => {
    if (!awaited) reloadShown();
  });

  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') reportMessage(data, origin);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    globalThis.addEventListener('message', listener);
    return () => globalThis.removeEventListener('message', listener);
  }, []);

  // takes the frame from the event: React empties the ref while the screen is hidden
  const finishLoad = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    if (!shown) return;
    const { url, content, isLost, isNew } = shown;
    const page = pageOf(currentTarget);
    if (content && page && isEmpty(page)) {
      // a page written during this event would have no load event of its own
      setTimeout(() => {
        if (page.closed) return;
        writePage(page, content, connect);
        const place = places.get(withoutHash(content.url));
        if (place) restorePlace(page, place);
      });
      return;
    }
    const wasConnected = page !== undefined && isConnected(page);
    if (page && !wasConnected) connect(page);
    reportLoad(page, url);

    // for a lost page, `reportLoaded` would request the same page again
    if (page && isLost) setLost(false);
    else if (page) reportLoaded(url);
    else if (!navigator.onLine) setLost(true);

    // the page that counts as lost has arrived while the app requests it again
    const hasReturned = page !== undefined && isLost && latest.current.awaited?.url === url;
    if (hasReturned) expectPage(undefined);
    else if (latest.current.awaited) return;
    // the history already contains a connected page, but its address may have changed while it loaded
    if (wasConnected) history.rename(page.location.href);
    else if (page) history.add(page.location.href);
    // the next page takes the place of another server's page, which is mostly a login, unless a link has opened it
    else if (!content && isNew) history.isReplacing = false;
    reportEnd(page, url);
  };

  return (
    <View style={[styles.fill, props.style]} testID={props.testID}>
      {shown ? (
        <iframe
          key={shown.id}
          ref={frame}
          {...(shown.content ? { srcDoc: '' } : { src: shown.url })}
          title="Web page"
          allow="autoplay; fullscreen"
          sandbox={usesBridge(props) || isForeign(shown.url) ? `${SANDBOX} allow-same-origin` : SANDBOX}
          scrolling={props.scrollEnabled === false ? 'no' : undefined}
          style={frameStyle}
          onLoad={finishLoad}
        />
      ) : null}
    </View>
  );
}

export const WebView = (hasWebView ? FramedWebView : NoWebView) as typeof FramedWebView;

/**
 * Keeps pages from navigating the whole app away. Without `allow-same-origin`, pages of the app's own origin
 * also cannot access the app's window.
 */
const SANDBOX =
  'allow-scripts allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-presentation';

const usesBridge = (props: WebViewProps) =>
  Boolean(props.onMessage || props.injectedJavaScriptBeforeContentLoaded);

function addressOf({ source }: WebViewProps): string | undefined {
  const address = source && 'uri' in source ? source.uri : undefined;
  return address && isPage(address) ? address : undefined;
}

const frameStyle = { display: 'block', width: '100%', height: '100%', border: 0 };

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
