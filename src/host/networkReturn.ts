import type { Unsubscribe } from './contract';
import { host } from './host';

/**
 * Calls the listener whenever a network that was gone is back: the one moment to ask again for what failed. A wrong
 * address is thus asked for once more each time, and not over and over.
 */
export function onNetworkReturn(listener: () => void): Unsubscribe {
  let isGone = false;
  return host.network.addListener(({ isConnected, isInternetReachable }) => {
    const wasGone = isGone;
    if (isConnected === false || isInternetReachable === false) isGone = true;
    else if (isConnected && isInternetReachable) isGone = false;
    if (wasGone && !isGone) listener();
  });
}
