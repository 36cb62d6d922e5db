import type { Manifest, ManifestField, ManifestItem, ManifestItems, Settings } from '../manifest/types';
import type { CellStyle, CellStyles, Section, UIComponentRecord } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { isEmptyOrNil } from '../utils/empty';

interface FieldType {
  readonly convert?: (value: unknown) => unknown;
  readonly accepts?: (value: unknown) => boolean;
}

const isBoolean = (value: unknown) => typeof value === 'boolean';

/** How to convert and check values, by field type. Fields of other types accept every value unchanged. */
const FIELD_TYPES: Readonly<Record<string, FieldType>> = {
  switch: { convert: readSwitch, accepts: isBoolean },
  checkbox: { convert: (value) => value === '1' || value === 1 || value === true, accepts: isBoolean },
  number_input: { convert: readNumber, accepts: (value) => typeof value === 'number' },
  color_picker: { convert: (value) => (typeof value === 'string' ? fixColorHexCode(value) : value) },
  text_input: { accepts: (value) => typeof value === 'string' },
};

/**
 * Converts a section's configured values to typed settings, one for each field of the manifest. A missing or
 * invalid value is replaced by the field's initial value.
 */
export function populateConfigurationValues<const Items extends ManifestItems>(
  fields: Items,
): (values?: Section | null, skipDefaults?: boolean) => Settings<Items>;
export function populateConfigurationValues<const Items extends ManifestItems>(
  fields: Items,
  values: Section | null | undefined,
  skipDefaults?: boolean,
): Settings<Items>;
export function populateConfigurationValues(
  fields: ManifestItems,
  ...given: [values?: Section | null, skipDefaults?: boolean]
): unknown {
  if (given.length === 0) {
    return (values: Section | null = null, skipDefaults = false) =>
      populateConfigurationValues(fields, values, skipDefaults);
  }
  const [values, skipDefaults = false] = given;
  const settings: Record<string, unknown> = {};
  for (const field of flattenFields(fields)) {
    const value = convert(field, values?.[field.key]);
    settings[field.key] = skipDefaults || isUsable(field, value) ? value : initialValue(field);
  }
  return settings;
}

export function parseDefaultStyles<const Items extends ManifestItems>(fields: Items): Settings<Items> {
  return Object.fromEntries(
    flattenFields(fields).map((field) => [field.key, initialValue(field)]),
  ) as Settings<Items>;
}

/** Adds the overrides to the base. Overrides that are null or undefined are ignored. */
export function mergeStyles<Base extends object, Overrides extends object>(
  base: Base,
  overrides: Overrides,
): Base & Overrides {
  const given = Object.entries(overrides).filter(([, value]) => value !== null && value !== undefined);
  return { ...base, ...Object.fromEntries(given) } as Base & Overrides;
}

/**
 * Converts a colour from #AARRGGBB, as the configuration writes it, to #RRGGBBAA. Other colours, such as
 * "transparent" and rgba(), stay as they are.
 */
export function fixColorHexCode(colour: string): string;
export function fixColorHexCode<Missing extends null | undefined>(colour: string | Missing): string | Missing;
export function fixColorHexCode(colour: string | null | undefined): string | null | undefined {
  if (!colour?.startsWith('#')) return colour;
  return `#${colour.slice(3, 9)}${colour.slice(1, 3)}`;
}

/** Reads a colour from a published value, which can have any type. */
export const readColour = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? fixColorHexCode(value) : undefined;

export function getAppStylesColor(
  key: string,
  styles: Readonly<Record<string, { readonly color?: string }>> = {},
): string {
  return fixColorHexCode(styles[key]?.color) ?? '';
}

/** Returns the component's cell style, or undefined if the style names a cell builder plugin. @public */
export function extractMasterCell({
  cellStyles,
  component,
}: {
  cellStyles: CellStyles;
  component: Pick<UIComponentRecord, 'styles'>;
}): CellStyle | undefined {
  const cellStyle = cellStyles[String(component.styles?.master_cell_id)];
  return cellStyle?.plugin_identifier ? undefined : cellStyle;
}

export function parsePluginConfiguration(plugin: Pick<PluginRecord, 'configuration'>, manifest: Manifest) {
  return populateConfigurationValues(
    manifest.custom_configuration_fields ?? [],
    plugin.configuration as Section | null,
  );
}

const flattened = new WeakMap<ManifestItems, readonly ManifestField[]>();

/** Replaces groups by their fields, one level deep. The result is cached: many records share a manifest. */
function flattenFields(items: ManifestItems): readonly ManifestField[] {
  const known = flattened.get(items);
  if (known) return known;
  const fields = (items.flat() as readonly ManifestItem[])
    .flatMap((item) =>
      'fields' in item ? (item.fields as readonly ManifestField[]) : (item as ManifestField),
    )
    .filter((field) => 'key' in field);
  flattened.set(items, fields);
  return fields;
}

const convert = (field: ManifestField, value: unknown): unknown => {
  const conversion = FIELD_TYPES[field.type]?.convert;
  return conversion ? conversion(value) : value;
};

const initialValue = (field: ManifestField): unknown =>
  field.initial_value === undefined ? undefined : convert(field, field.initial_value);

function isUsable(field: ManifestField, value: unknown): boolean {
  return !isEmptyOrNil(value) && (FIELD_TYPES[field.type]?.accepts?.(value) ?? true);
}

export function readSwitch(value: unknown): unknown {
  if (value === 'true') return true;
  return value === 'false' ? false : value;
}

function readNumber(value: unknown): unknown {
  if (value === null || value === '') return null;
  if (typeof value === 'string') return value.trim() === '' ? Number.NaN : Number(value);
  return typeof value === 'object' ? Number.NaN : Number(value);
}
