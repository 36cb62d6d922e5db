import { playbackPingsUrl } from '../../config/settings';
import { http } from '../../core/utils/http';
import { isWeb } from '../../core/utils/platform';
import { host } from '../../host/host';
import { DATA_EVENTS } from './constants';
import { log_verbose, log_warning } from './pingsLogger';

type Parameters = Readonly<Record<string, unknown>>;

/** Sends a ping, unless the user has refused analytics or the token of the analytics account is missing. */
export function sendData(parameters: Parameters): void {
  if (!parameters.aid || host.AnalyticsBridge?.isCounting?.() === false) return;
  const address = getAddress(parameters);

  if (isWeb()) {
    // the account's token stays out of the log
    const data = { address: getAddress({ ...parameters, aid: undefined }) };
    if (host.sendBeacon?.(address)) log_verbose('sendData: navigator received beacon', data);
    else log_warning('sendData: navigator failed to send analytics beacon', data);
    return;
  }
  http.post(address).then(
    ({ status }) => log_verbose('sendData: response status', { status }),
    // only the message is logged, because the error object holds the address with the token
    ({ message }: Error) => log_warning(`sendData: failed, error: ${message}`, { message }),
  );
}

export function getAddress(parameters: Parameters): string {
  const client = parameters.e === DATA_EVENTS.impression ? 'clienta' : 'jwplayer6';
  const query = Object.entries(parameters)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return `${playbackPingsUrl}/v1/${client}/ping.gif?${query.join('&')}`;
}
