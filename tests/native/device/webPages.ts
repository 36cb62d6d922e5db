import type { Model } from './models';
import type { NativeView, Views } from './views';

const TYPE = 'RNCWebView';
const LOADING_MS = 100;

/** Simulates the system's web views. The app gets their events, but the pages stay empty. */
export function createWebPages(views: Views, { isApple }: Model) {
  let tag: number | undefined;
  let isLost = false;
  let loads = 0;

  function load(view: NativeView): void {
    loads += 1;
    setTimeout(() => {
      const { uri } = view.props.newSource as { readonly uri: string };
      const page = { url: isLost && isApple ? '' : uri, title: '', loading: false };
      // Android reports a failed load twice: as finished, and then as failed
      if (!isLost || !isApple) views.send(view, 'topLoadingFinish', page);
      if (isLost) views.send(view, 'topLoadingError', { ...page, code: -1, description: 'No connection' });
    }, LOADING_MS);
  }

  const timer = setInterval(() => {
    const view = views.find(({ type }) => type === TYPE)[0];
    if (view && view.tag !== tag) load(view);
    tag = view?.tag;
  }, LOADING_MS);

  return {
    load,
    /** Returns how often pages were requested. */
    loads: () => loads,
    /** Takes the server of all web pages away, or gives it back. The device stays online. */
    setLost: (lost: boolean) => {
      isLost = lost;
    },
    stop: () => clearInterval(timer),
  };
}
