import type { ConnectionInfo } from '../../host/contract';
import { observable } from '../utils/observable';
import { isTV } from '../utils/platform';

/** As the host reported it last; null until then. */
export const connection = observable<ConnectionInfo | null>(null);

/** Whether the host knows enough of the connection to judge it. */
export const isConnectionInfoReady = (info: ConnectionInfo | null): info is ConnectionInfo =>
  Boolean(info?.details) && info?.isConnected !== null && info?.isInternetReachable !== null;

/** True, false, or null while undetermined. */
export const isOnline = (info = connection.get()): boolean | null =>
  isConnectionInfoReady(info) ? Boolean(info.isConnected && info.isInternetReachable) : null;

/** Whether to do without the network. Televisions always have one. */
export const isOffline = (): boolean => !isTV() && isOnline() !== true;

/** Completes at once, unless the network is known to be gone: then when it is back. */
export const untilConnected = (): Promise<void> =>
  new Promise((resolve) => {
    const unsubscribe = connection.subscribe(check);
    check();

    function check() {
      if (isOnline() === false) return;
      unsubscribe();
      resolve();
    }
  });
