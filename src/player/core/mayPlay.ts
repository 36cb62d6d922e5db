import { isTV } from '../../core/utils/platform';
import { host } from '../../host/host';
import { playerManager } from './playerManager';

type Configuration = Readonly<Record<string, unknown>> | undefined;

export const playsInBackground = (configuration: Configuration): boolean =>
  !isTV() && configuration?.nowPlayingEnabled === true;

/**
 * Whether the film may play now. In the background it plays only if the configuration allows it, and never on
 * televisions. A cast film may always play, because it plays on the cast device.
 */
export const mayPlay = (configuration: Configuration): boolean =>
  host.appState.currentState === 'active' || playsInBackground(configuration) || playerManager.isCasting();
