import type { PosedNetwork } from './poses';

const connection = Object.assign(new EventTarget(), { type: 'wifi' as PosedNetwork });
Object.defineProperty(navigator, 'connection', { value: connection });
tellServer('wifi');

let underWay = new AbortController();

/**
 * Changes the network for the page's requests to the demo server. The app's scripts load over any network,
 * because a real device has them installed.
 */
export function setNetwork(type: PosedNetwork): void {
  const isOnline = type !== 'none';
  tellServer(type);
  if (!isOnline) {
    underWay.abort(new TypeError('Failed to fetch'));
    underWay = new AbortController();
  }
  connection.type = type;
  Object.defineProperty(navigator, 'onLine', { value: isOnline, configurable: true });
  connection.dispatchEvent(new Event('change'));
  dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
}

function tellServer(type: PosedNetwork): void {
  // biome-ignore lint/suspicious/noDocumentCookie: `cookieStore` is asynchronous, too late for the next request
  document.cookie = `posed-network=${type}; path=/; SameSite=Lax`;
}

const { fetch } = globalThis;
globalThis.fetch = (input, init) => {
  const own = init?.signal ?? (input instanceof Request ? input.signal : undefined);
  const either = new AbortController();
  for (const signal of [underWay.signal, own]) {
    const abort = () => either.abort(signal?.reason);
    if (signal?.aborted) abort();
    else signal?.addEventListener('abort', abort);
  }
  return fetch(input, { ...init, signal: either.signal });
};
