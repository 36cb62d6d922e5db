import { useMemo } from 'react';
import type { Manifest, ManifestField, ManifestItems, Settings } from '../manifest/types';
import { usePlugin } from '../plugins/usePlugin';
import type { Localizations, RiverRecord, Section, UIComponentRecord } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { useLocalizedStrings } from '../utils/localization';
import { mergeStyles, parsePluginConfiguration, populateConfigurationValues } from './configurationValues';

const SECTIONS = ['assets', 'general', 'styles', 'advertising', 'rules'] as const;
type SectionName = (typeof SECTIONS)[number];

type FieldsOfSection<M extends Manifest, Name extends keyof M> = M[Name] extends {
  readonly fields: infer Items extends ManifestItems;
}
  ? Items
  : readonly [];

type PluginSettings<M extends Manifest> = M['custom_configuration_fields'] extends ManifestItems
  ? Settings<M['custom_configuration_fields']>
  : Settings<readonly []>;

/** A plugin's own configuration, and its texts in the app's language. */
export function usePluginConfiguration<const M extends Manifest>(identifier: string, manifest: M) {
  const plugin = usePlugin(identifier);
  const configuration = plugin?.configuration as Section | null | undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a plugin's manifest stays the same
  const configurationFields = useMemo(
    () => parsePluginConfiguration({ configuration }, manifest) as PluginSettings<M>,
    [configuration],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: a plugin's manifest stays the same
  const merged = useMemo(() => pluginTexts(plugin, manifest), [configuration]);
  const localizations = useLocalizedStrings({ localizations: merged });

  return { configurationFields, localizations };
}

/** Converts the sections of a screen's or component's record to typed settings, once for each record. */
export function useLayoutConfiguration<const M extends Manifest>(
  layoutRecord: RiverRecord | UIComponentRecord,
  manifest: M,
  { skipDefaults = false }: { skipDefaults?: boolean } = {},
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a plugin's manifest stays the same
  const sections = useMemo(() => {
    const settings = SECTIONS.map((name) => [
      name,
      populateConfigurationValues(manifest[name]?.fields ?? [], layoutRecord[name], skipDefaults),
    ]);
    return Object.fromEntries(settings) as {
      readonly [Name in SectionName]: Settings<FieldsOfSection<M, Name>>;
    };
  }, [layoutRecord]);
  const localizations = useLocalizedStrings({ localizations: layoutRecord.localizations });

  return { ...sections, localizations };
}

/** A plugin's configured texts by language. Missing English texts come from the manifest. */
export function pluginTexts(plugin: PluginRecord | undefined, manifest: Manifest): Localizations {
  const configuration = plugin?.configuration as Section | null | undefined;
  const configured = (configuration?.localizations ?? {}) as Localizations;
  const fields = manifest.localizations?.fields as readonly ManifestField[] | undefined;
  if (!fields) return configured;

  const defaults = Object.fromEntries(fields.map(({ key, initial_value }) => [key, initial_value as string]));
  return { ...configured, en: mergeStyles(defaults, configured.en ?? {}) };
}
