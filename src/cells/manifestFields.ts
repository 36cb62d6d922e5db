import type { ManifestField } from '../core/manifest/types';
import type { Section } from '../core/types/configuration';

/** One setting of an element. Its key follows the element's name. */
export type FieldRow = readonly [
  suffix: string,
  type: string,
  label: string,
  initial?: unknown,
  more?: object,
];
export type FieldRows = readonly FieldRow[];

/** An element's settings, by suffix; a setting without an initial value may be missing. */
export type ElementSettings<Rows extends FieldRows> = {
  readonly [Row in Rows[number] as Row[0]]: SettingOf<Row>;
};

type SettingOf<Row extends FieldRow> = Row[1] extends 'switch'
  ? boolean
  : Row[1] extends 'number_input'
    ? number
    : Row[3] extends string
      ? string
      : string | null | undefined;

export const SWITCH = 'switch';
export const NUMBER = 'number_input';
export const TEXT = 'text_input';
export const COLOR = 'color_picker_rgba';
export const IMAGE = 'uploader';
export const SELECT = 'select';
export const IOS_FONT = 'ios_font_selector';
export const ANDROID_FONT = 'android_font_selector';

/** The rows as fields of one element, or of none; `initials` take the place of the rows' own initial values. */
export const elementFields = (element: string, rows: FieldRows, initials: Section = {}): ManifestField[] =>
  rows.map(([suffix, type, label, initial, more]) => {
    const initial_value = suffix in initials ? initials[suffix] : initial;
    return {
      key: element ? `${element}_${suffix}` : suffix,
      type,
      label,
      ...(initial_value !== undefined && { initial_value }),
      ...more,
    };
  });

/** Reads an element's settings out of a cell's. */
export const elementSettings = <const Rows extends FieldRows>(
  settings: Section,
  element: string,
  rows: Rows,
): ElementSettings<Rows> =>
  Object.fromEntries(
    rows.map(([suffix]) => [suffix, settings[`${element}_${suffix}`]]),
  ) as ElementSettings<Rows>;

export const enable = (element: string, isOn: boolean): ManifestField[] =>
  elementFields(element, [['switch', SWITCH, 'enable', isOn]]);

/**
 * The fields show in the configuration tool while the switches (section/key) are on, unless they have a condition of
 * their own. Keys that match `unruled` are published without `rules`.
 */
export const shownWith = (
  switches: string | readonly string[],
  fields: readonly ManifestField[],
  unruled?: RegExp,
): ManifestField[] => {
  const keys = [switches].flat();
  const rules = keys.length > 1 ? 'all_conditions' : 'conditional';
  return fields.map((field) => ({
    ...(!unruled?.test(field.key) && { rules }),
    conditional_fields: keys.map((key) => ({ key, condition_value: true })),
    ...field,
  }));
};

/** Shows a field for the choice of "other" in a select field (section/key). */
export const shownForOther = (selectKey: string) => ({
  rules: undefined, // none are published for these fields
  conditional_fields: [{ key: selectKey, condition_value: 'other' }],
});

/** The fields with further or other attributes, by key: where one cell words a shared field its own way. */
export const changed = (
  fields: readonly ManifestField[],
  attributes: Readonly<Record<string, Partial<ManifestField>>>,
): ManifestField[] => fields.map((field) => ({ ...field, ...attributes[field.key] }));
