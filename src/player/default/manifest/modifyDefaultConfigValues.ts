import type { ManifestField, ManifestFieldGroup, ManifestItem } from '../../../core/manifest/types';

type Section = { readonly fields: readonly ManifestItem[] } | readonly ManifestItem[];
/** The attributes to replace, by section name and field key. */
export type ManifestOverrides = Readonly<
  Record<string, Readonly<Record<string, Partial<ManifestField>>> | undefined>
>;

/** Returns the sections with some attributes of their fields replaced, for example the initial values. */
export function modifyDefaultConfigValues<Sections extends Readonly<Record<string, Section>>>(
  sections: Sections,
  overrides: ManifestOverrides,
): Sections {
  const modified = Object.entries(sections).map(([name, section]) => {
    const changes = overrides[name];
    if (!changes) return [name, section];

    const modify = (item: ManifestItem): ManifestItem =>
      'group' in item
        ? {
            ...(item as ManifestFieldGroup),
            fields: (item as ManifestFieldGroup).fields.map(modify) as ManifestField[],
          }
        : { ...(item as ManifestField), ...changes[(item as ManifestField).key] };
    return [name, 'fields' in section ? { fields: section.fields.map(modify) } : section.map(modify)];
  });
  return Object.fromEntries(modified) as Sections;
}
