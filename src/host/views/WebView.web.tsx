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
import { isForeign, isOwn, isPage, responds } from '../browser/pages/addresses';
import {
  connectPage,
  downloadFile,
  type FetchedPage,
  fetchPage,
  pageOf,
  writePage,
} from '../browser/pages/framedPage';
import { PageHistory } from '../browser/pages/PageHistory';
import { enterPage, type FramedPage } from '../browser/pages/pageKeys';
import { eventOf, mayStart, report, stateOf, tell } from '../browser/pages/reports';
import { useEstimatedProgress } from '../browser/pages/useEstimatedProgress';
import { hostPlatform } from '../device/platform';
import { reportLoaded, useRetry } from '../retries';
import { hasWebView, NoWebView } from './NoWebView';

export { hasWebView };

interface Handle
  extends Pick<NativeWebView, 'goBack' | 'goForward' | 'reload' | 'injectJavaScript' | 'requestFocus'> {
  /** Whether the page keeps all keys while it has the focus, even the back key. */
  keepsKeys(): boolean;
}

/** What `fetchPage` has found at an address, or `lost` if the server was out of reach. */
type Answer = FetchedPage | 'file' | 'other' | 'lost';

interface ShownPage {
  readonly url: string;
  /** Each page gets a new frame. */
  readonly id: number;
  /** Missing if the frame loads the address by itself. */
  readonly content: FetchedPage | undefined;
  /** Whether the server was out of reach. */
  readonly isLost: boolean;
}

interface AwaitedPage {
  readonly url: string;
  readonly answer: Promise<Answer>;
  /** Whether the viewer goes back or forward to this page. */
  readonly isStep: boolean;
}

/**
 * A web page in an `iframe`. Pages of the app's own origin get everything that the native web view offers.
 * Pages of other origins get no headers and no scripts from the app, and must post their messages to
 * `parent`.
 */
function FramedWebView({ ref, ...props }: WebViewProps & { ref?: Ref<Handle> }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [history] = useState(() => new PageHistory());
  const progress = useEstimatedProgress();
  const [shown, setShown] = useState<ShownPage>();
  /** The next page. Until it arrives, the previous page stays in the frame. */
  const [awaited, setAwaited] = useState<AwaitedPage>();
  /** For the listeners of a page, which stay for many renders. */
  const latest = useRef({ props, awaited });
  latest.current = { props, awaited };
  const address = addressOf(props);

  const request = (url: string, isStep = false) => {
    reportStart(url);
    setAwaited({ url, answer: ask(url), isStep });
  };
  const ask = async (url: string): Promise<Answer> => {
    if (!usesBridge(latest.current.props) || !isOwn(url)) return 'other';
    return fetchPage(url, headersFor(latest.current.props, url)).catch(() => 'lost');
  };

  /** Opens an address if the app allows it. */
  const open = (url: string, navigationType: 'click' | 'other') => {
    // a link may be pressed again, or a script ask again, before the page arrives
    if (url === latest.current.awaited?.url) return;
    if (mayStart(latest.current.props, url, navigationType) && isPage(url)) request(url);
  };
  const move = (step: -1 | 1) => {
    const url = history.move(step);
    if (url) request(url, true);
  };
  const reload = () => {
    const current = pageOf(frame.current)?.location.href;
    // at first, the frame has the address of an empty page
    const url = current?.startsWith('http') ? current : shown?.url;
    history.isReplacing = true; // the server may lead to another page
    if (url) request(url);
  };

  useImperativeHandle(ref, () => ({
    goBack: () => move(-1),
    goForward: () => move(1),
    reload: () => (awaited ? request(awaited.url, awaited.isStep) : reload()),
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
  const asked = useRef<string>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link in the page may already load the address
  useEffect(() => {
    const newest = awaited ?? shown;
    if (address && address !== asked.current && address !== newest?.url) open(address, 'other');
    asked.current = address;
  }, [address]);

  const reportStart = (url: string) => {
    report(latest.current.props, { url, progress: 0, history });
    progress.start((share) =>
      latest.current.props.onLoadProgress?.(eventOf(stateOf({ url, progress: share, history }))),
    );
  };

  /** Reports that the shown page has loaded. Without `page`, the app may not read it. */
  const reportEnd = (page: FramedPage | undefined, url: string, isNew: boolean) => {
    progress.stop();
    report(latest.current.props, {
      url: page?.location.href ?? url,
      title: page?.document.title,
      progress: 1,
      history,
      isNew,
    });
  };

  const connect = (page: FramedPage) => {
    /** Back skips a page that opens the next page before anybody presses anything: it would only do so again. */
    const leave = () => {
      const { navigator, document } = page;
      // Firefox notices presses only since version 120
      history.isReplacing = !(navigator.userActivation?.hasBeenActive ?? document.readyState === 'complete');
    };
    // whoever sends a form no longer wants the page of a link pressed before
    page.addEventListener('submit', ({ defaultPrevented }) => {
      if (!defaultPrevented) setAwaited(undefined);
    });
    connectPage(page, {
      script: latest.current.props.injectedJavaScriptBeforeContentLoaded,
      onMessage: (data) => tell(latest.current.props, { data, url: page.location.href }),
      open(url, navigationType) {
        // Back also works in a page whose scripts open others all the time
        if (navigationType === 'other' && latest.current.awaited?.isStep) return;
        leave();
        open(url, navigationType);
      },
      async onLeave(next) {
        if (frame.current?.contentWindow !== page) return;
        leave();
        const { href } = page.location;
        reportStart(href);
        // The response to a form can be a page of another server, which looks like the browser's error page. If the
        // form was sent to that server, the page can arrive although the app's own server fails.
        const isInReach = (await responds(href)) || (next && isForeign(next) && (await responds(next)));
        if (!isInReach && !page.closed && !pageOf(frame.current)) setLost(true);
      },
    });
  };

  /** Does nothing if another page is shown by now. */
  const setLost = (isLost: boolean) =>
    setShown((last) => (last && last.id === shown?.id ? { ...last, isLost } : last));

  /** Shows the page that has arrived, or downloads the file. */
  const receive = useEffectEvent((url: string, answer: Answer) => {
    setAwaited(undefined);
    if (answer === 'file') {
      downloadFile(url);
      setLost(false);
      reportEnd(pageOf(frame.current), shown?.url ?? url, false);
      return;
    }
    const content = typeof answer === 'object' ? answer : undefined;
    setShown((last) => ({ url, id: (last?.id ?? 0) + 1, content, isLost: answer === 'lost' }));

    const arrived = content?.url ?? url;
    history.add(arrived);
    // the server may lead the frame to another address
    history.isReplacing = !content;
    // Back works before the page's pictures have loaded
    latest.current.props.onNavigationStateChange?.(stateOf({ url: arrived, progress: 0, history }));
  });

  // runs again when a hidden screen is shown again: nothing arrives while nobody looks
  useEffect(() => {
    if (!awaited) return undefined;
    let isOutdated = false;
    void awaited.answer.then((answer) => {
      if (!isOutdated) receive(awaited.url, answer);
    });
    return () => {
      isOutdated = true;
    };
  }, [awaited]);

  useRetry(shown?.url, shown?.isLost ? shown : undefined, () => {
    if (!awaited) reload();
  });

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') {
        tell(latest.current.props, { data, url: origin });
      }
    };
    globalThis.addEventListener('message', hear);
    return () => globalThis.removeEventListener('message', hear);
  }, []);

  // takes the frame from the event: React empties the ref while the screen is hidden
  const finishLoad = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    if (!shown) return;
    const { url, content, isLost } = shown;
    const page = pageOf(currentTarget);
    if (content && page?.location.href === EMPTY_PAGE) {
      // a page written during this event would have no load event of its own
      setTimeout(() => {
        if (!page.closed) writePage(page, content, connect);
      });
      return;
    }
    const isWritten = page !== undefined && 'ReactNativeWebView' in page;
    if (page && !isWritten) connect(page);
    const { injectedJavaScript } = latest.current.props;
    if (page && injectedJavaScript) page.eval(injectedJavaScript);

    // The app can read neither the browser's error page nor pages of other servers, to which a login may lead.
    // A page that counts as lost can still arrive, if the server returns just before the frame's own request.
    if (page && isLost) setLost(false);
    else if (page) reportLoaded(url);
    else if (!navigator.onLine) setLost(true);

    const isRetried = page !== undefined && isLost && awaited?.url === url;
    if (isRetried) setAwaited(undefined);
    if (awaited && !isRetried) return;
    if (isWritten) history.rename(page.location.href);
    else history.add(page?.location.href ?? url);
    reportEnd(page, url, true);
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

/** The address of an empty frame, before `writePage` fills it. */
const EMPTY_PAGE = 'about:srcdoc';

/**
 * Keeps pages from navigating the whole app away. Without `allow-same-origin`, pages of the app's own origin
 * also cannot access the app's window.
 */
const SANDBOX =
  'allow-scripts allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-presentation';

const usesBridge = (props: WebViewProps) =>
  Boolean(props.onMessage || props.injectedJavaScript || props.injectedJavaScriptBeforeContentLoaded);

function addressOf({ source }: WebViewProps): string | undefined {
  const address = source && 'uri' in source ? source.uri : undefined;
  return address && isPage(address) ? address : undefined;
}

/** The headers of `source` are only for its own address, not for pages that its links open. */
function headersFor({ source }: WebViewProps, url: string): Record<string, string> | undefined {
  return source && 'uri' in source && source.uri === url
    ? (source.headers as Record<string, string>)
    : undefined;
}

const frameStyle = { display: 'block', width: '100%', height: '100%', border: 0 };

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
