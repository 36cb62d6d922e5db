import { startCase } from 'es-toolkit';
import { fieldsGroup } from '../fieldsGroup';
import type { ManifestField } from '../types';

/** Key, type, initial value, and what else the configuration tool is told. */
export type FieldRow = readonly [key: string, type: string, initial?: unknown, attributes?: object];

export const toField = ([key, type, initial_value, attributes]: FieldRow): ManifestField => ({
  key,
  type,
  label: startCase(key),
  ...(initial_value !== undefined && { initial_value }),
  ...attributes,
});

export const group = (label: string, tooltip: string, rows: readonly FieldRow[]) =>
  fieldsGroup(label, tooltip, rows.map(toField));

/** Offers a field while the named switches are on. */
const offeredWhile = (rules: string, switches: readonly string[]) => ({
  rules,
  conditional_fields: switches.map((key) => ({ key: `styles/${key}`, condition_value: true })),
});
export const offeredWhileOn = (key: string) => offeredWhile('conditional', [key]);
export const offeredWhileAllOn = (...keys: string[]) => offeredWhile('all_conditions', keys);

export const COLOUR = 'color_picker_rgba';
export const NUMBER = 'number_input';
