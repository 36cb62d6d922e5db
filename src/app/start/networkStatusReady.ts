import { isConnectionInfoReady } from '../../core/network/connection';
import { pluginsLogger } from '../../core/utils/logger';
import { getPlatform } from '../../core/utils/platform';
import type { ConnectionInfo } from '../../host/contract';
import { host } from '../../host/host';

/** If the device has not reported its connection after this time, the app starts without it. */
const LONGEST_WAIT = 3000;

/** Resolves with the first usable network report, or with undefined on platforms that don't wait for it. */
export function networkStatusReady(env = 'production'): Promise<ConnectionInfo | undefined> {
  if (env === 'test' || !['ios', 'android'].includes(getPlatform())) {
    pluginsLogger.info('skip waiting for network ready');
    return Promise.resolve(undefined);
  }

  return new Promise((resolve) => {
    // the host may call the listener before `addListener` has returned the function to unsubscribe
    let finished = false;
    let unsubscribe = () => {};
    const finish = (info?: ConnectionInfo) => {
      finished = true;
      clearTimeout(timer);
      unsubscribe();
      resolve(info);
    };
    const timer = setTimeout(finish, LONGEST_WAIT);
    unsubscribe = host.network.addListener((info) => {
      if (finished || !isConnectionInfoReady(info)) return;
      pluginsLogger.info({ message: 'net info ready', data: { timestamp: new Date().toISOString() } });
      finish(info);
    });
    if (finished) unsubscribe();
  });
}
