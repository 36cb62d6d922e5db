import { hostPlatform } from '../../device/platform';
import { withoutHash } from './addresses';
import { enterPage, type FramedPage, focusFirst, hearKey, showsFocus } from './pageKeys';

/** Returns undefined if the app cannot access the page: the browser's error page, or a page of another server. */
export function pageOf(frame: HTMLIFrameElement | null): FramedPage | undefined {
  return frame?.contentDocument ? (frame.contentWindow as FramedPage) : undefined;
}

/** Whether a frame waits for `writePage`. */
export const isEmpty = ({ location }: FramedPage): boolean => location.href === 'about:srcdoc';

/** Whether `connectPage` has connected the page with the app. */
export const isConnected = (page: FramedPage): boolean => 'ReactNativeWebView' in page;

/** An HTML page of the app's own origin. */
export interface FetchedPage {
  readonly url: string;
  readonly html: string;
}

/**
 * Requests an address of the app's own origin. Resolves with `file` if browsers download the response instead of
 * showing it, and with `frame` if the frame must load the address itself, because it is no HTML page or leads to
 * another server. Rejects if the server is out of reach.
 */
export async function fetchPage(
  url: string,
  headers: Readonly<Record<string, string>> | undefined,
): Promise<FetchedPage | 'file' | 'frame'> {
  // the first request also fails if the address leads to another server, where the second one does not follow
  const answer = await fetch(url, { headers, mode: 'same-origin' }).catch(() =>
    fetch(url, { headers, redirect: 'manual' }),
  );
  const type = answer.headers.get('content-type') ?? '';
  const isAttachment = /^attachment/i.test(answer.headers.get('content-disposition') ?? '');
  if (/^text\/html/i.test(type) && !isAttachment) {
    return { url: answer.url + new URL(url).hash, html: await answer.text() };
  }
  // the browser requests the address again, and would wait for the end of this response
  void answer.body?.cancel();
  return isAttachment || (type && !isShown(type)) ? 'file' : 'frame';
}

/**
 * Whether browsers show a type in a frame. Not all browsers play all films. PDF is missing, because Chromium shows
 * none in a frame with a sandbox.
 */
const isShown = (type: string): boolean =>
  /^image\/|^text\/(plain|css|vtt|markdown)|[/+](xml|json|(x-)?javascript)/i.test(type) ||
  document.createElement('video').canPlayType(type) !== '';

/**
 * Writes a page into an empty frame. If the frame loaded the page by itself, the app could not send headers,
 * nor run code before the page's scripts, as `prepare` does.
 */
export function writePage(
  page: FramedPage,
  { url, html }: FetchedPage,
  prepare: (page: FramedPage) => void,
): void {
  page.document.open();
  // `open` has given the page the address of the app
  page.history.replaceState(null, '', url);
  prepare(page);
  // Some browsers would still resolve relative links against the app's address. Only the first `<base>` counts, so
  // this one replaces the page's own.
  if (!page.document.baseURI.startsWith(withoutHash(url))) {
    page.document.write('<!doctype html><base>');
    page.document.querySelector('base')?.setAttribute('href', baseOf(html, url));
  }
  // The page itself writes its text, in a timer. Otherwise Safari would resolve relative addresses in its scripts
  // against the app's address.
  page.eval('(html) => setTimeout(() => { document.write(html); document.close(); })')(html);
}

function baseOf(html: string, url: string): string {
  const base = new DOMParser().parseFromString(html, 'text/html').querySelector('base[href]');
  try {
    return new URL(base?.getAttribute('href') ?? '', url).href;
  } catch {
    return url;
  }
}

/** Downloads a file of the app's own origin, without leaving any page. */
export function downloadFile(url: string): void {
  Object.assign(document.createElement('a'), { href: url, download: '' }).click();
}

/** For this time after a page has loaded, scripts may make the page longer. In milliseconds. */
const GROWTH_TAKES = 5000;

/**
 * Scrolls down to a place as soon as pictures and scripts have made the page long enough, unless the viewer presses
 * or scrolls before.
 */
export function restorePlace(page: FramedPage, place: number): void {
  let height = 0;
  const scroll = () => {
    const { scrollHeight } = page.document.documentElement;
    const hasChanged = scrollHeight !== height;
    height = scrollHeight;
    // only when the length has changed, because the page's scripts may scroll it, too
    if (hasChanged) page.scrollTo({ top: place, behavior: 'instant' });
    // the highlight follows, also to links that a script adds later
    if (hostPlatform.isTV && page.document.hasFocus() && (hasChanged || !showsFocus(page))) focusFirst(page);
  };
  const timer = page.setInterval(scroll, 100);
  const stop = () => {
    page.clearInterval(timer);
    page.removeEventListener('DOMContentLoaded', scroll);
  };
  page.addEventListener('DOMContentLoaded', scroll);
  page.addEventListener('load', () => page.setTimeout(stop, GROWTH_TAKES));
  for (const type of ['pointerdown', 'wheel', 'keydown'])
    page.addEventListener(type, stop, { capture: true });
}

interface Bridge {
  readonly script: string | undefined;
  readonly onMessage: (data: string) => void;
  readonly open: (url: string, navigationType: 'click' | 'other') => void;
  /**
   * Called when the frame itself loads the next page, such as the response to a form. The address is missing
   * in browsers without the Navigation API.
   */
  readonly onLeave: (next: string | undefined) => void;
}

/**
 * Connects the page with the app as a native web view does: the page can post messages, runs the app's
 * script, and asks the app before it follows a link.
 */
export function connectPage(page: FramedPage, { script, onMessage, open, onLeave }: Bridge): void {
  Object.assign(page, { ReactNativeWebView: { postMessage: onMessage } });
  try {
    if (script) page.eval(script);
  } catch (error) {
    // without its listeners, nobody could leave the page with a remote control
    console.warn('A web page does not allow the script of the app', error);
  }

  page.addEventListener('click', (event) => {
    const link = (event.target as Element).closest?.('a[href]') as HTMLAnchorElement | null;
    if (!link || event.defaultPrevented || link.hasAttribute('download')) return;
    if (link.protocol === 'javascript:' || isWithinPage(page, link.href)) return;
    event.preventDefault();
    open(link.href, 'click');
  });
  let next: string | undefined;
  let saved: string | undefined;
  // also catches pages that scripts open, but only in browsers with the Navigation API
  page.navigation?.addEventListener('navigate', (event) => {
    const { destination, formData, downloadRequest, cancelable } = event;
    next = destination.url;
    // Firefox reports a link with the attribute `download` twice, the second time like any other link
    const isDownload = downloadRequest !== null || saved === next;
    saved = downloadRequest === null ? undefined : next;
    if (!cancelable || destination.sameDocument || formData || isDownload) return;
    event.preventDefault();
    open(destination.url, 'other');
  });
  page.addEventListener('pagehide', () => onLeave(next));
  page.addEventListener('keydown', (event) => hearKey(page, event));
  // when a dialog of the app closes, the focus returns to the page, but not to an element in it
  if (hostPlatform.isTV) page.addEventListener('focus', () => enterPage(page));
}

/** Returns a function that tells whether anybody has pressed anything in the page so far. */
export function watchPresses(page: FramedPage): () => boolean {
  let isPressed = false;
  const press = ({ isTrusted }: Event) => {
    isPressed ||= isTrusted; // scripts can click, too
  };
  // games may react to the beginning of a touch, and screen readers only click
  for (const type of ['pointerdown', 'keydown', 'click'])
    page.addEventListener(type, press, { capture: true });
  // The page does not hear presses in a frame inside it. Such a frame then has the focus, but scripts can focus it, too.
  // Firefox has `userActivation` since version 120.
  const isFrameUsed = () =>
    page.document.activeElement?.localName === 'iframe' && page.navigator.userActivation?.hasBeenActive;
  return () => isPressed || isFrameUsed();
}

const isWithinPage = ({ location }: Window, link: string): boolean =>
  link.includes('#') && withoutHash(link) === withoutHash(location.href);
