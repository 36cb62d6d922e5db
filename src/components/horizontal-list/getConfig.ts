/*
 * Builds the row's configuration by going through the manifest's fields: each given style is
 * converted to the type of its field, and a missing or unusable one gets a fallback.
 */
import type { Theme } from '../../core/theme/base/fields';
import type { Section } from '../../core/types/configuration';
import { isEmptyOrNil } from '../../core/utils/empty';
import { styleFields } from './manifest';

type Field = (typeof styleFields)[number];

type ValueOf<F extends Field> = F['type'] extends 'number_input'
  ? number
  : F['type'] extends 'switch'
    ? boolean
    : string;

/** The styles of the row. Every style has a value. */
export type RowConfig = { readonly [F in Field as F['key']]: ValueOf<F> };

const CONVERTERS: Readonly<Record<string, (value: unknown) => unknown>> = {
  number_input: Number,
  switch: Boolean,
};

/** For these styles, a value of 0 or less counts as not set. */
const SIZES: readonly string[] = [
  'horizontal_list_cell_width',
  'horizontal_list_cells_per_view',
] satisfies Field['key'][];

export function getConfig(styles: Section | undefined, theme: Theme): RowConfig {
  const spacings = theme as Section;
  const values = styleFields.map(({ key, type, initial_value }) => {
    const given = styles?.[key];
    const value = isEmptyOrNil(given) ? null : (CONVERTERS[type] ?? String)(given);
    // A cell width of "0" is converted to 0 and then rejected, while a padding of 0 is kept.
    const isUsable = !isEmptyOrNil(value) && !(SIZES.includes(key) && Number(value) <= 0);
    if (isUsable) return [key, value];
    // A switch without a value is off, whatever its initial value. Other fields take the initial
    // value, then the theme's value of the same key, then 0.
    return [key, type === 'switch' ? false : (initial_value ?? spacings[key] ?? 0)];
  });
  return Object.fromEntries(values) as RowConfig;
}
