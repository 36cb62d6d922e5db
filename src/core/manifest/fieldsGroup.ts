/*
 * Builds groups of manifest fields, and rewrites the paths in conditions for configurations with a
 * single list. Groups are handled by recursion, and the items passed in stay unchanged.
 */
import type { ManifestField, ManifestFieldGroup, ManifestItem } from './types';

export const fieldsGroup = <const Fields extends readonly ManifestField[]>(
  label: string,
  tooltip: string | undefined,
  fields: Fields,
  folded = true,
) => ({ group: true, label, tooltip, folded, fields }) as const;

/** Adapts the conditions of fields for a plugin's own configuration, which has all fields in one list. */
export const remapConditionalFieldsForPluginGallery = (...items: readonly ManifestItem[]): ManifestItem[] =>
  items.map((item) => {
    if ('group' in item) {
      const { fields } = item as ManifestFieldGroup;
      return { ...item, fields: remapConditionalFieldsForPluginGallery(...fields) } as ManifestFieldGroup;
    }
    const field = item as ManifestField;
    if (!field.conditional_fields) return field;
    // `styles/tablet_theme` becomes `custom_configuration_fields/tablet_theme`. Only `general/`
    // and `styles/` are taken out; the name of another section would stay in the path.
    const conditional_fields = field.conditional_fields.map((condition) => ({
      ...condition,
      key: `custom_configuration_fields/${condition.key.replace('general/', '').replace('styles/', '')}`,
    }));
    return { ...field, conditional_fields };
  });
