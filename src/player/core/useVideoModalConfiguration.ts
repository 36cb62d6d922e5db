import { useRef } from 'react';
import { usePickFromState } from '../../core/store/bindings';
import { useIsTablet } from '../../core/utils/dimensions';
import { parseJsonIfNeeded } from '../../core/utils/json';
import { toNumber } from '../../core/utils/numbers';
import { playerManager } from './playerManager';
import type { PlayerConfiguration } from './types';
import { useFilmScreen } from './useFilmScreen';
import { usePlayerManager } from './usePlayerManager';

interface VideoModalConfiguration {
  readonly minimised_height: number | undefined;
  readonly modal_background_color: string | undefined;
}

/** The modal's height and colour, from the settings of the player and of the screen that the film was opened on. */
export function useVideoModalConfiguration(): VideoModalConfiguration {
  const { pluginConfigurations } = usePickFromState('pluginConfigurations');
  const isTablet = useIsTablet();
  const river = useFilmScreen(true);
  const published = parseJsonIfNeeded(pluginConfigurations[river?.type ?? '']?.configuration_json);

  const sources: readonly (PlayerConfiguration | undefined)[] = [
    usePlayersOwnConfiguration(),
    river?.general,
    river?.styles,
    typeof published === 'object' ? { ...published } : {},
  ];
  const merged: PlayerConfiguration = Object.assign({}, ...sources);
  const heights = sources.map((source) =>
    toNumber(isTablet ? source?.minimised_height_tablet : source?.minimised_height),
  );
  return {
    // an emptied height counts as missing: otherwise the docked film would play on unseen
    minimised_height: heights.findLast((height) => height !== undefined),
    modal_background_color: merged.modal_background_color as string | undefined,
  };
}

/**
 * The current player's settings, or those of the previous player while the next one loads. This keeps the
 * height of the docked strip from film to film.
 */
function usePlayersOwnConfiguration(): PlayerConfiguration | undefined {
  const configuration = usePlayerManager(playerManager.getPluginConfiguration);
  const last = useRef(configuration);
  if (configuration) last.current = configuration;
  return last.current;
}
