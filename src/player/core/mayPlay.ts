import { isTV } from '../../core/utils/platform';
import { host } from '../../host/host';
import { playerManager } from './playerManager';

type Configuration = Readonly<Record<string, unknown>> | undefined;

export const playsInBackground = (configuration: Configuration): boolean =>
  !isTV() && configuration?.nowPlayingEnabled === true;

/**
 * Behind other apps a film is heard only where the configuration allows it, and never on televisions. A film that is
 * cast plays elsewhere: it goes on, whatever becomes of this device.
 */
export const mayPlay = (configuration: Configuration): boolean =>
  host.appState.currentState === 'active' || playsInBackground(configuration) || playerManager.isCasting();
