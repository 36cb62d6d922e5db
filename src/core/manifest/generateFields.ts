import type { FieldCondition, ManifestField } from './types';
import { capitalize, toCamelCase, toSentenceCase, toSnakeCase } from './words';

/** Initial values by field name, in camel case. Null is a value; without a value, no field is made. */
export type Defaults = Readonly<Record<string, unknown>>;

/** One field of a group. Its key consists of the group's label and the suffix, in snake case. */
export interface ManifestFieldRow {
  readonly suffix: string;
  readonly type: string;
  /** The field is shown while these fields of the same group, given by suffix, have these values. */
  readonly conditions?: readonly RowCondition[];
  readonly [attribute: string]: unknown;
}

export interface RowCondition {
  readonly section?: string;
  readonly key: string;
  readonly value: unknown;
}

export const generateFieldsFromDefaults = (
  label: string,
  defaults: Defaults,
  rows: readonly ManifestFieldRow[],
): readonly ManifestField[] =>
  generate(label, defaults, rows, (suffix, value) => ({
    label: capitalize(suffix),
    key: keyOf(label, suffix === 'enable' ? 'switch' : suffix),
    initial_value: value,
  }));

/**
 * Unlike `generateFieldsFromDefaults`, keeps the suffix "enable" in keys. If a default is a list of choices,
 * the first choice is the initial value.
 */
export const generateFieldsFromDefaultsWithoutPrefixedLabel = (
  label: string,
  defaults: Defaults,
  rows: readonly ManifestFieldRow[],
): readonly ManifestField[] =>
  generate(label, defaults, rows, (suffix, value) => ({
    label: toSentenceCase(suffix),
    key: keyOf(label, suffix),
    initial_value: Array.isArray(value) ? value[0] : value,
  }));

export const keyOf = (label: string, suffix: string): string =>
  `${toSnakeCase(label)}_${toSnakeCase(suffix)}`;

function generate(
  label: string,
  defaults: Defaults,
  rows: readonly ManifestFieldRow[],
  describe: (suffix: string, value: unknown) => Pick<ManifestField, 'key' | 'label' | 'initial_value'>,
): readonly ManifestField[] {
  return rows.flatMap(({ suffix, conditions, ...attributes }) => {
    const value = defaults[toCamelCase(suffix)];
    if (value === undefined) return [];
    return [
      {
        ...attributes,
        ...describe(suffix, value),
        ...(conditions && { conditional_fields: conditions.map((condition) => addressed(label, condition)) }),
      },
    ];
  });
}

const addressed = (label: string, { section, key, value }: RowCondition): FieldCondition => ({
  key: `${section ? `${section}/` : ''}${keyOf(label, key)}`,
  condition_value: value,
});
