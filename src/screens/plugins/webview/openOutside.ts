/*
 * Hands an address to the host to open and logs a warning if that fails, so callers need not wait
 * for it or catch a rejection.
 */
import { host } from '../../../host/host';
import { webViewLogger } from './logger';

export function openOutside(url: string): void {
  host.linking
    .openURL(url)
    .catch((error: unknown) => webViewLogger.warning({ message: 'Could not open an address', error }));
}
