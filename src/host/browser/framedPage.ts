import { hostPlatform } from '../device/platform';
import { enterPage, type FramedPage, hearKey } from './pageKeys';

export function pageOf(frame: HTMLIFrameElement | null): FramedPage | undefined {
  return frame?.contentDocument ? (frame.contentWindow as FramedPage) : undefined;
}

export interface PageRequest {
  readonly url: string;
  readonly headers: Readonly<Record<string, string>> | undefined;
  /** Runs before the page's own scripts. */
  readonly prepare: (page: FramedPage) => void;
}

/**
 * Fetches a page of the app's own origin and writes it into an empty frame. If the frame loaded the page by
 * itself, the app could not send headers, nor run code before the page's scripts. Resolves with false if only
 * the frame itself can load the address, which is no HTML page or leads to another server. Rejects if the
 * server is out of reach.
 */
export async function writePage(page: FramedPage, { url, headers, prepare }: PageRequest): Promise<boolean> {
  // the first request also fails if the address leads to another server, where the second one does not follow
  const answer = await fetch(url, { headers, mode: 'same-origin' }).catch(() =>
    fetch(url, { headers, redirect: 'manual' }),
  );
  const type = answer.headers.get('content-type') ?? '';
  if (!type.startsWith('text/html')) return false;
  const text = await answer.text();
  if (page.closed) return true;

  page.document.open();
  // `open` has given the page the address of the app
  page.history.replaceState(null, '', answer.url + new URL(url).hash);
  prepare(page);
  // older browsers would still resolve relative links against the app's address
  if (!page.document.baseURI.startsWith(answer.url)) {
    page.document.write('<!doctype html><base>');
    page.document.querySelector('base')?.setAttribute('href', answer.url);
  }
  page.document.write(text);
  page.document.close();
  return true;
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
  if (script) page.eval(script);

  page.addEventListener('click', (event) => {
    const link = (event.target as Element).closest?.('a[href]') as HTMLAnchorElement | null;
    if (!link || event.defaultPrevented || link.hasAttribute('download') || isWithinPage(page, link.href))
      return;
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

const isWithinPage = ({ location }: Window, link: string): boolean =>
  link.includes('#') && link.split('#')[0] === location.href.split('#')[0];
