import type { FieldCondition, ManifestField } from './types';
import { capitalize, toCamelCase, toSentenceCase, toSnakeCase } from './words';

/** Initial values by camel-case name. A null is a value; a missing name makes no field. */
export type Defaults = Readonly<Record<string, unknown>>;

/** One field of a family. Its key is the family's label and the suffix, in snake case. */
export interface ManifestFieldRow {
  readonly suffix: string;
  readonly type: string;
  /** Suffixes of fields in the same family, and what they must hold. */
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

/** For elements whose switch is called by its own name, and whose choices come as a list of which the first counts. */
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
