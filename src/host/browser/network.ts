/*
 * Tells listeners about the connection, once when they are added and again after each event of the
 * browser. Every report reads the state afresh, not from the event.
 */
import type { ConnectionInfo, NetworkInformation } from '../contract';

/** The type of the connection, which only browsers on phones report. */
interface MobileConnection extends EventTarget {
  readonly type?: string;
}
const device = globalThis.navigator as Navigator & { readonly connection?: MobileConnection };

export const network: NetworkInformation = {
  addListener: (listener) => {
    // Removal needs the same function object that was added.
    const report = () => listener(connection());
    // Runs before `addListener` returns, so the listener cannot unsubscribe during this first
    // report.
    report();
    globalThis.addEventListener('online', report);
    globalThis.addEventListener('offline', report);
    device?.connection?.addEventListener('change', report);
    return () => {
      globalThis.removeEventListener('online', report);
      globalThis.removeEventListener('offline', report);
      device?.connection?.removeEventListener('change', report);
    };
  },
};

function connection(): ConnectionInfo {
  const isOnline = navigator.onLine;
  // Anything but `cellular` counts as `wifi`, even a missing type.
  const onlineType = device?.connection?.type === 'cellular' ? 'cellular' : 'wifi';
  return {
    type: isOnline ? onlineType : 'none',
    isConnected: isOnline,
    isInternetReachable: isOnline,
    details: {},
  };
}
