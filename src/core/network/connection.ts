import type { ConnectionInfo } from '../../host/contract';
import { observable } from '../utils/observable';
import { isTV } from '../utils/platform';

/** The connection as the host last reported it, or null before the first report. */
export const connection = observable<ConnectionInfo | null>(null);

/** Whether the report is complete enough to tell if the device is online. */
export const isConnectionInfoReady = (info: ConnectionInfo | null): info is ConnectionInfo =>
  Boolean(info?.details) && info?.isConnected !== null && info?.isInternetReachable !== null;

/** Whether the device is online, or null while this is unknown. */
export const isOnline = (info = connection.get()): boolean | null =>
  isConnectionInfoReady(info) ? Boolean(info.isConnected && info.isInternetReachable) : null;

/**
 * Whether the app must work without a network. A phone counts as offline until it is known to be online, and
 * a television never counts as offline.
 */
export const isOffline = (): boolean => !isTV() && isOnline() !== true;

/** Resolves at once, unless the device is known to be offline. Then it resolves when the network is back. */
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
