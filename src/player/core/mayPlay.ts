import { isTV } from '../../core/utils/platform';
import { host } from '../../host/host';

type Configuration = Readonly<Record<string, unknown>> | undefined;

export const playsInBackground = (configuration: Configuration): boolean =>
  !isTV() && configuration?.nowPlayingEnabled === true;

/** Behind other apps a film is heard only where the configuration allows it, and never on televisions. */
export const mayPlay = (configuration: Configuration): boolean =>
  host.appState.currentState === 'active' || playsInBackground(configuration);
