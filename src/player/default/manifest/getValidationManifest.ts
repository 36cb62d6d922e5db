import type { ManifestField, ManifestItem } from '../../../core/manifest/types';
import { manifestJson } from './manifest';
import { type ManifestOverrides, modifyDefaultConfigValues } from './modifyDefaultConfigValues';

/** Settings that may be missing. */
const OPTIONAL = ['player_preview_image_key', 'lock_controls_when_player_opens'];

/** The sections that a player's configuration is checked against. */
function getValidationManifest(overrides: ManifestOverrides = {}) {
  const { styles, general, localizations } = manifestJson;
  return modifyDefaultConfigValues({ styles, general, localizations }, overrides);
}

/** Returns the keys that are missing in the configuration, in the order of the manifest. */
export function getMissingKeys(configuration: object): readonly string[] {
  const sections = Object.values(getValidationManifest());
  const keys = sections.flatMap(({ fields }) => fields.flatMap(keysOf));
  return [...new Set(keys)].filter((key) => !OPTIONAL.includes(key) && !Object.hasOwn(configuration, key));
}

const keysOf = (item: ManifestItem): string[] =>
  'group' in item
    ? (item.fields as readonly ManifestField[]).map(({ key }) => key)
    : [(item as ManifestField).key];
