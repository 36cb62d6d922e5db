/*
 * Builds an entry that no feed contains, in the shape that cell renderers expect. The image and
 * type come from the component's general settings, and the texts from its own or the plugin's
 * shared localizations.
 */
import { useMemo } from 'react';
import { useLayoutConfiguration, usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { UIComponentRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { emptyEntryText } from './emptyEntryText';
import { manifest } from './manifest';

/** Returns an entry whose title and summary say that the group has no entries. */
export function useEmptyEntry(component: UIComponentRecord): PipesEntry {
  const { general, localizations: own } = useLayoutConfiguration(component, manifest);
  const { localizations: shared } = usePluginConfiguration(manifest.identifier, manifest);

  // Keeps the entry the same object between renders until one of its sources changes.
  return useMemo(() => {
    const image = { type: 'image', key: general.entry_image_key_name, src: general.entry_image_asset_url };
    // The id contains the component's id, so the entries of two empty groups differ: a component
    // 'g1' gives 'g1:empty_entry'.
    return {
      id: `${component.id}:empty_entry`,
      title: emptyEntryText('entry_title', own, shared),
      summary: emptyEntryText('entry_summary', own, shared),
      type: { value: general.entry_type },
      media_group: [{ type: 'image', media_item: [image] }],
    };
  }, [component.id, general, own, shared]);
}
