import type { ConnectionInfo, Unsubscribe } from './contract';
import { host } from './host';

/*
 * Pictures and pages that failed to load are tried once more each time the network returns. Hidden ones are
 * tried when they are shown again. A wrong address is therefore not requested in an endless loop.
 */

let isGone = false;
let returns = 0;
let isFollowed = false;
const listeners = new Set<() => void>();

/** How often the network has returned. By this number, a view that was hidden notices a missed return. */
export const countNetworkReturns = (): number => returns;

/** Calls the listener whenever the network returns after an interruption. */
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
