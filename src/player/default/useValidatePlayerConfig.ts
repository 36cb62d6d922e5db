import { useEffect, useEffectEvent } from 'react';
import type { PlayerConfiguration } from '../core/types';
import { getMissingKeys } from './manifest/getValidationManifest';
import { playerLogger } from './playerLogger';

const MISSING_PROPERTIES =
  'Missing following configuration properties. Some elements of the player may not work correctly. ' +
  'Check LumenoPlayerPlugin for the configuration reference https://docs.example.com/player-configuration';

/** Logs the keys that are missing in the player's configuration, once when the player opens. */
export function useValidatePlayerConfig(configuration: PlayerConfiguration): void {
  const validate = useEffectEvent(() => {
    playerLogger.info({ message: MISSING_PROPERTIES, data: getMissingKeys(configuration) });
  });
  useEffect(() => validate(), []);
}
