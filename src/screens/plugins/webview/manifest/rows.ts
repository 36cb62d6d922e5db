/*
 * Makes manifest rows from short calls. `row` takes the type of a field first and returns a
 * function for its key, label and initial value, so each helper made with it is bound to one type.
 * The other helpers add display rules, upload fields and folded groups.
 */
import type { ManifestItems } from '../../../../core/manifest/types';

/**
 * Key, type and value are type parameters, so their literal types survive in a list of rows.
 */
type Rows<Key extends string, Type extends string, Value> = {
  readonly key: Key;
  readonly type: Type;
  readonly label: string;
  readonly initial_value: Value;
};

/**
 * Two calls are needed because `Type` is fixed once and the rest is inferred for each field:
 * `toggle('a', 'A', false)` gives the key `a` and the type `switch`. `extra` is spread last, so it
 * wins over an equal name, and leaving it out adds nothing.
 */
const row =
  <Type extends string>(type: Type) =>
  <const Key extends string, const Value, const Extra extends object>(
    key: Key,
    label: string,
    initial_value: Value,
    extra?: Extra,
  ): Rows<Key, Type, Value> => ({ key, type, label, initial_value, ...extra });

export const toggle = row('switch');
export const number = row('number_input');
export const colour = row('color_picker_rgba');
export const text = row('text_input');
export const iosFont = row('ios_font_selector');
export const androidFont = row('android_font_selector');

/** The configuration tool offers the field while every named field ("section/key") holds its value. */
export const offeredWhile = (values: Readonly<Record<string, boolean>>) => ({
  rules: Object.keys(values).length > 1 ? 'all_conditions' : 'conditional',
  conditional_fields: Object.entries(values).map(([key, condition_value]) => ({ key, condition_value })),
});

/** A picture of the layout's own in place of a drawn icon. */
export const asset = <const Key extends string>(key: Key, label: string, switchedBy?: string) =>
  ({
    key,
    type: 'uploader',
    label,
    placeholder: 'W 40 x H 40px',
    ...(switchedBy && offeredWhile({ [`styles/${switchedBy}`]: true })),
  }) as const;

/**
 * `const Fields` keeps the exact list of fields in the type of the group.
 */
export const group = <const Fields extends ManifestItems>(label: string, fields: Fields) =>
  ({ group: true, label, tooltip: '', folded: true, fields }) as const;
