import { type Ref, type SyntheticEvent, useEffect, useImperativeHandle, useRef, useState } from 'react';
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

type Answer = Awaited<ReturnType<typeof fetchPage>> | 'lost';

/** Each load gets a new frame, unless the browser downloads the response as a file. */
interface Load {
  readonly url: string;
  readonly id: number;
  readonly answer: Promise<Answer>;
}

interface Shown {
  readonly load: Load;
  /** Missing if the frame loads the address by itself. */
  readonly page: FetchedPage | undefined;
}

/**
 * A web page in an `iframe`. Pages of the app's own origin get everything that the native web view offers.
 * Pages of other origins get no headers and no scripts from the app, and must post their messages to
 * `parent`.
 */
function FramedWebView({ ref, ...props }: WebViewProps & { ref?: Ref<Handle> }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  const [history] = useState(() => new PageHistory());
  const progress = useEstimatedProgress();
  const [load, setLoad] = useState<Load>();
  /** What the frame shows, until the response to a newer `load` arrives. */
  const [shown, setShown] = useState<Shown>();
  const [lost, setLost] = useState<Load>();

  const address = addressOf(props);
  const isWaiting = load !== shown?.load;

  const show = (url: string) => {
    const answer = request(url);
    setLoad((last) => ({ url, answer, id: (last?.id ?? 0) + 1 }));
  };
  const open = (url: string, navigationType: 'click' | 'other') => {
    if (mayStart(latest.current, url, navigationType) && isPage(url)) show(url);
  };
  const move = (step: -1 | 1) => {
    const url = history.move(step);
    if (url) show(url);
  };

  useImperativeHandle(ref, () => ({
    goBack: () => move(-1),
    goForward: () => move(1),
    reload() {
      const current = isWaiting ? undefined : pageOf(frame.current)?.location.href;
      // at first, the frame has the address of an empty page
      if (load) show(current?.startsWith('http') ? current : load.url);
    },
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
    if (address && address !== asked.current && address !== load?.url) open(address, 'other');
    asked.current = address;
  }, [address]);

  const start = (url: string) => {
    report(latest.current, { url, progress: 0, history });
    progress.start((share) => latest.current.onLoadProgress?.(eventOf(stateOf({ url, progress: share }))));
  };

  const connect = (page: FramedPage) =>
    connectPage(page, {
      script: latest.current.injectedJavaScriptBeforeContentLoaded,
      onMessage: (data) => tell(latest.current, { data, url: page.location.href }),
      open,
      async onLeave(next) {
        if (frame.current?.contentWindow !== page) return;
        const { href } = page.location;
        start(href);
        // The response to a form can be a page of another server, which looks like the browser's error page. If the
        // form was sent to that server, the page can arrive although the app's own server fails.
        const isInReach = (await responds(href)) || (next && isForeign(next) && (await responds(next)));
        if (!isInReach && !page.closed && !pageOf(frame.current)) setLost(shown?.load);
      },
    });

  /** Reports a page as loaded. Without `page`, the app may not read it. */
  const settle = (page: FramedPage | undefined, { url }: Load) => {
    progress.stop();
    report(latest.current, {
      url: page?.location.href ?? url,
      title: page?.document.title,
      progress: 1,
      history,
    });
  };

  const request = async (url: string): Promise<Answer> => {
    start(url);
    // until the next page arrives, a second press of a key must not open the link again
    frame.current?.blur();
    if (!usesBridge(latest.current) || !isOwn(url)) return 'other';
    return fetchPage(url, headersFor(latest.current, url)).catch(() => 'lost');
  };

  /** Shows the page that has arrived. Until then, the previous page stays in the frame. */
  const receive = (next: Load, answer: Answer) => {
    if (answer === 'file') {
      downloadFile(next.url);
      setLoad(shown?.load);
      settle(pageOf(frame.current), shown?.load ?? next);
      return;
    }
    if (answer === 'lost') setLost(next);
    setShown({ load: next, page: typeof answer === 'object' ? answer : undefined });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each load, and when a hidden screen is shown again
  useEffect(() => {
    if (!load || !isWaiting) return undefined;
    let isOutdated = false;
    void load.answer.then((answer) => {
      if (!isOutdated) receive(load, answer);
    });
    return () => {
      isOutdated = true;
    };
  }, [load]);

  useRetry(load?.url, load === lost ? load : undefined, () => load && show(load.url));

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') {
        tell(latest.current, { data, url: origin });
      }
    };
    globalThis.addEventListener('message', hear);
    return () => globalThis.removeEventListener('message', hear);
  }, []);

  const fill = (page: FramedPage, content: FetchedPage) => {
    if (!page.closed) writePage(page, content, connect);
  };

  // takes the frame from the event: React empties the ref while the screen is hidden
  const finish = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const page = pageOf(currentTarget);
    if (!shown) return;
    if (shown.page && page?.location.href === EMPTY_PAGE) {
      // a page written during this event would have no load event of its own
      setTimeout(fill, 0, page, shown.page);
      return;
    }
    // The app can read neither the browser's error page nor pages of other servers, to which a login may lead.
    // A page that counts as lost can still arrive, if the server returns just before the frame's own request.
    if (page && shown.load === lost) setLost(undefined);
    else if (page) reportLoaded(shown.load.url);
    else if (!navigator.onLine) setLost(shown.load);
    if (page && !('ReactNativeWebView' in page)) connect(page);
    const { injectedJavaScript } = latest.current;
    if (page && injectedJavaScript) page.eval(injectedJavaScript);

    history.add(page?.location.href ?? shown.load.url);
    if (!isWaiting) settle(page, shown.load);
  };

  return (
    <View style={[styles.fill, props.style]} testID={props.testID}>
      {shown ? (
        <iframe
          key={shown.load.id}
          ref={frame}
          {...(shown.page ? { srcDoc: '' } : { src: shown.load.url })}
          title="Web page"
          allow="autoplay; fullscreen"
          sandbox={usesBridge(props) || isForeign(shown.load.url) ? `${SANDBOX} allow-same-origin` : SANDBOX}
          scrolling={props.scrollEnabled === false ? 'no' : undefined}
          // until the next page arrives, a second click on the link must not open it again
          style={{ ...frameStyle, pointerEvents: isWaiting ? 'none' : undefined }}
          onLoad={finish}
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

const frameStyle = { display: 'block', width: '100%', height: '100%', border: 0 } as const;

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
