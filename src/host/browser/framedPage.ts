/** A page of the app's own origin: the browser gives it away; any other stays closed. */
export type FramedPage = Window & typeof globalThis;

export function pageOf(frame: HTMLIFrameElement | null): FramedPage | undefined {
  return frame?.contentDocument ? (frame.contentWindow as FramedPage) : undefined;
}

interface Bridge {
  readonly scripts: readonly (string | undefined)[];
  readonly onMessage: (data: string) => void;
  readonly mayFollow: (link: string) => boolean;
}

/** Gives the page what the native web view gives it: a way to post messages, the app's scripts, a check on its links. */
export function connectPage(page: FramedPage, { scripts, onMessage, mayFollow }: Bridge): void {
  Object.assign(page, { ReactNativeWebView: { postMessage: onMessage } });
  for (const script of scripts) if (script) page.eval(script);

  page.document.addEventListener('click', (event) => {
    const link = (event.target as Element).closest?.('a[href]') as HTMLAnchorElement | null;
    if (link && !mayFollow(link.href)) event.preventDefault();
  });
}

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
