import { isPlainObject } from 'es-toolkit';
import { useMemo } from 'react';
import type { Manifest } from '../../core/manifest/types';
import { useCurrentScreenData, useTargetScreenData } from '../../core/navigation/useCurrentScreenData';
import { useLayoutConfiguration, usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { RiverRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import type { PlayerConfiguration } from '../core/types';
import { useFilmScreen } from '../core/useFilmScreen';

interface ConfigurationSource {
  readonly entry: PipesEntry;
  readonly isModal: boolean;
  readonly pluginIdentifier: string;
  readonly pluginManifest: Manifest;
}

const NO_SCREEN = {};

/** The player's settings for an entry. Those of the screen that the entry was opened on win over the plugin's. */
export function useConfiguration({ entry, isModal, pluginIdentifier, pluginManifest }: ConfigurationSource) {
  const opened = useFilmScreen(isModal);
  const target = useTargetScreenData(entry);
  const current = useCurrentScreenData();
  const screen = (opened ?? target ?? current ?? NO_SCREEN) as RiverRecord;
  const layout = useLayoutConfiguration(screen, pluginManifest, { skipDefaults: true });
  const plugin = usePluginConfiguration(pluginIdentifier, pluginManifest);

  const { styles, general, localizations } = layout;
  const { configurationFields, localizations: texts } = plugin;
  return useMemo(
    () =>
      mergeConfigurations({ ...configurationFields, ...texts }, { ...styles, ...general, ...localizations }),
    [configurationFields, texts, styles, general, localizations],
  );
}

/** The layout's values win, unless they are null, undefined or NaN. Objects are merged key by key. */
export function mergeConfigurations(
  plugin: PlayerConfiguration,
  layout: PlayerConfiguration,
): PlayerConfiguration {
  const merged = Object.entries(layout).flatMap(([key, value]) => {
    const own = plugin[key];
    if (isPlainObject(own) && isPlainObject(value)) return [[key, mergeConfigurations(own, value)]];
    const isMissing = value === null || value === undefined || Number.isNaN(value);
    return isMissing && key in plugin ? [] : [[key, value]];
  });
  return { ...plugin, ...Object.fromEntries(merged) };
}
