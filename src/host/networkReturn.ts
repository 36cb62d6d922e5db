import type { ConnectionInfo, Unsubscribe } from './contract';
import { host } from './host';

/*
 * What failed is worth one more try each time the network returns, while it is on the screen or as soon as it is again.
 * A wrong address is thus never asked for over and over.
 */

let isGone = false;
let returns = 0;
let isFollowed = false;
const listeners = new Set<() => void>();

/** How often the network has come back: what stood out of sight learns by it that it has missed one. */
export const countNetworkReturns = (): number => returns;

/** Calls the listener whenever a network that was gone is back. */
export function onNetworkReturn(listener: () => void): Unsubscribe {
  listeners.add(listener);
  if (!isFollowed) host.network.addListener(follow);
  isFollowed = true;
  return () => void listeners.delete(listener);
}

function follow({ isConnected, isInternetReachable }: ConnectionInfo): void {
  const wasGone = isGone;
  if (isConnected === false || isInternetReachable === false) isGone = true;
  else if (isConnected && isInternetReachable) isGone = false;
  if (!wasGone || isGone) return;
  returns += 1;
  for (const listener of [...listeners]) listener();
}
