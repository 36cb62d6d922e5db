import { useEffect, useEffectEvent } from 'react';
import type { ManifestField, ManifestItem } from '../../core/types/manifest';
import type { PlayerConfiguration } from '../core/types';
import { manifestJson } from './manifest/manifest';
import { playerLogger } from './playerLogger';

const MISSING_PROPERTIES =
  'Missing following configuration properties. Some elements of the player may not work correctly. ' +
  'Check LumenoPlayerPlugin for the configuration reference https://docs.example.com/player-configuration';

/** A player does without these. */
const OPTIONAL = ['player_preview_image_key', 'lock_controls_when_player_opens'];

/** Logs, once for each player, the keys that its configuration lacks. */
export function useValidatePlayerConfig(configuration: PlayerConfiguration): void {
  const validate = useEffectEvent(() => {
    playerLogger.info({ message: MISSING_PROPERTIES, data: getMissingKeys(configuration) });
  });
  useEffect(() => validate(), []);
}

export function getMissingKeys(configuration: PlayerConfiguration): readonly string[] {
  const { styles, general, localizations } = manifestJson;
  const keys = [styles, general, localizations].flatMap(({ fields }) => fields.flatMap(keysOf));
  return [...new Set(keys)].filter((key) => !OPTIONAL.includes(key) && !Object.hasOwn(configuration, key));
}

const keysOf = (item: ManifestItem): string[] =>
  'group' in item
    ? (item.fields as readonly ManifestField[]).map(({ key }) => key)
    : [(item as ManifestField).key];
