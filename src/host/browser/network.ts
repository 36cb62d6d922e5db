import type { ConnectionInfo, NetworkInformation } from '../contract';

export const network: NetworkInformation = {
  addListener: (listener) => {
    const report = () => listener(connection());
    report();
    globalThis.addEventListener('online', report);
    globalThis.addEventListener('offline', report);
    return () => {
      globalThis.removeEventListener('online', report);
      globalThis.removeEventListener('offline', report);
    };
  },
};

function connection(): ConnectionInfo {
  const isOnline = navigator.onLine;
  return {
    type: isOnline ? 'wifi' : 'none',
    isConnected: isOnline,
    isInternetReachable: isOnline,
    details: {},
  };
}
