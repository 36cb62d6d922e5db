import type { FieldCondition } from './types';

type Field<Key, Type, Initial> = {
  readonly key: Key;
  readonly type: Type;
  readonly label: string;
  readonly initial_value: Initial;
};

/**
 * Creates a function that makes fields of one type, such as `number('width', 'Width', 60)`. Only the
 * configuration tool uses the attributes in `more`.
 */
export const field =
  <const Type extends string>(type: Type) =>
  <const Key extends string, const Initial = undefined>(
    key: Key,
    label: string,
    initial_value?: Initial,
    more?: object,
  ) =>
    ({
      key,
      type,
      label,
      ...(initial_value !== undefined && { initial_value }),
      ...more,
    }) as Field<Key, Type, Initial>;

export const toggle = field('switch');
export const number = field('number_input');
export const text = field('text_input');
export const colour = field('color_picker_rgba');
export const hexColour = field('color_picker');
export const picture = field('uploader');
export const select = field('select');
export const iosFont = field('ios_font_selector');
export const androidFont = field('android_font_selector');

/** The configuration tool shows the field while every listed field ("section/key") has the given value. */
export const shownWhile = (
  values: Readonly<Record<string, unknown>>,
): { readonly conditional_fields: readonly FieldCondition[] } => ({
  conditional_fields: Object.entries(values).map(([key, condition_value]) => ({ key, condition_value })),
});

/** Like `shownWhile`, for manifests that also state how several conditions are combined. */
export const offeredWhile = (values: Readonly<Record<string, unknown>>) => ({
  rules: Object.keys(values).length > 1 ? 'all_conditions' : 'conditional',
  ...shownWhile(values),
});
