import type { ConnectionInfo } from '../../host/contract';

/** Whether the host knows enough of the connection to judge it. */
export const isConnectionInfoReady = (info: ConnectionInfo | null): info is ConnectionInfo =>
  Boolean(info?.details) && info?.isConnected !== null && info?.isInternetReachable !== null;

/** True, false, or null while undetermined. */
export const isOnline = (info: ConnectionInfo | null): boolean | null =>
  isConnectionInfoReady(info) ? Boolean(info.isConnected && info.isInternetReachable) : null;
