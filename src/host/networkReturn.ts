/*
 * Turns connection reports into one call per interruption. `follow` remembers in `isGone` that the
 * connection was lost, and the first report of a working connection then calls the registered
 * listeners.
 */
import type { ConnectionInfo, Unsubscribe } from './contract';
import { host } from './host';

let isGone = false;
let isFollowed = false;
const listeners = new Set<() => void>();

/** Calls the listener whenever the network returns after an interruption. */
export function onNetworkReturn(listener: () => void): Unsubscribe {
  listeners.add(listener);
  if (!isFollowed) host.network.addListener(follow);
  isFollowed = true;
  return () => void listeners.delete(listener);
}

function follow({ isConnected, isInternetReachable }: ConnectionInfo): void {
  const wasGone = isGone;
  // Unknown values (null) leave `isGone` as it is.
  if (isConnected === false || isInternetReachable === false) isGone = true;
  else if (isConnected && isInternetReachable) isGone = false;
  if (!wasGone || isGone) return;
  // A copy, because a listener may unsubscribe during the loop.
  for (const listener of [...listeners]) listener();
}
