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
 * Fills an empty frame with a page of the app's own origin. A frame that loads by itself sends no headers, and lets
 * nobody in before the page's scripts have run. Answers false for what only the frame itself can show.
 */
export async function writePage(page: FramedPage, { url, headers, prepare }: PageRequest): Promise<boolean> {
  const answer = await fetch(url, { headers });
  const type = answer.headers.get('content-type') ?? '';
  if (!type.startsWith('text/html')) return false;
  const text = await answer.text();
  if (page.closed) return true;

  page.document.open();
  // opened from here, it bears the app's address
  page.history.replaceState(null, '', answer.url + new URL(url).hash);
  prepare(page);
  // older browsers go on resolving its links against the app's address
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
  /** The page goes on to one that `open` cannot load, such as the answer to a form. */
  readonly onLeave: () => void;
}

/** Gives the page what the native web view gives it: a way to post messages, the app's script, a check on its links. */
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
  // where the browser has it: what the page's scripts open
  page.navigation?.addEventListener('navigate', (event) => {
    const { destination, formData, downloadRequest, cancelable } = event;
    if (!cancelable || destination.sameDocument || formData || downloadRequest !== null) return;
    event.preventDefault();
    open(destination.url, 'other');
  });
  page.addEventListener('pagehide', onLeave);
  page.addEventListener('keydown', (event) => hearKey(page, event));
  // a dialog of the app's takes the keys and gives them back to the page as a whole
  if (hostPlatform.isTV) page.addEventListener('focus', () => enterPage(page));
}

const isWithinPage = ({ location }: Window, link: string): boolean =>
  link.includes('#') && link.split('#')[0] === location.href.split('#')[0];

export interface Visited {
  readonly pages: readonly string[];
  readonly index: number;
}

/** The pages seen so far, after the frame has loaded `url`: one step back, one step on, or a new page. */
export function pageAt({ pages, index }: Visited, url: string): Visited {
  if (pages[index] === url) return { pages, index };
  if (pages[index - 1] === url) return { pages, index: index - 1 };
  return { pages: [...pages.slice(0, index + 1), url], index: index + 1 };
}
