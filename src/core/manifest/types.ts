/** One configurable value of a plugin. Only `key`, `type` and `initial_value` matter to the running app. */
export interface ManifestField {
  readonly key: string;
  readonly type: string;
  readonly label?: string;
  readonly initial_value?: unknown;
  readonly options?: readonly FieldOption[];
  readonly conditional_fields?: readonly FieldCondition[];
  /** Other attributes are used only by the configuration tool. */
  readonly [attribute: string]: unknown;
}

type FieldOption = string | { readonly text: string; readonly value: unknown };

/** The configuration tool shows a field only while the field at `key` ("section/key") has this value. */
export interface FieldCondition {
  readonly key: string;
  readonly condition_value: unknown;
}

export interface ManifestFieldGroup {
  readonly group: true;
  readonly label?: string;
  readonly tooltip?: string;
  readonly folded?: boolean;
  readonly fields: readonly ManifestField[];
  readonly [attribute: string]: unknown;
}

export type ManifestItem = ManifestField | ManifestFieldGroup;
/** Fields, groups, and lists of both, as the generators return them. */
export type ManifestItems = readonly (ManifestItem | readonly ManifestItem[])[];

export interface ManifestSection {
  readonly fields?: ManifestItems;
  /** Former key -> the key that replaced it. */
  readonly updated_keys?: Readonly<Record<string, string>>;
}

/** A plugin's configuration schema for one platform. */
export interface Manifest {
  readonly general?: ManifestSection;
  readonly styles?: ManifestSection;
  readonly assets?: ManifestSection;
  readonly rules?: ManifestSection;
  readonly data?: ManifestSection;
  readonly localizations?: ManifestSection;
  readonly advertising?: ManifestSection;
  readonly custom_configuration_fields?: ManifestItems;
  readonly [header: string]: unknown;
}

/** The settings that the fields describe. Settings with a generated key have the type `unknown`. */
export type Settings<Items extends ManifestItems> = {
  readonly [Field in FieldsOf<Items[number]> as Field['key']]: SettingOf<Field>;
};

type FieldsOf<Entry> = FieldsOfItem<Entry extends readonly (infer Item)[] ? Item : Entry>;

type FieldsOfItem<Item> = Item extends { readonly fields: readonly (infer Field)[] }
  ? Extract<Field, ManifestField>
  : Extract<Item, ManifestField>;

type SettingOf<Field extends ManifestField> = string extends Field['key']
  ? unknown
  : Field['type'] extends 'switch'
    ? WithDefault<Field, boolean, boolean | 'true' | 'false'>
    : Field['type'] extends 'checkbox'
      ? boolean
      : Field['type'] extends 'number_input'
        ? WithDefault<Field, number, number | `${number}`>
        : Field['type'] extends TextType
          ? WithDefault<Field, string, string>
          : unknown;

type TextType =
  | 'text_input'
  | 'select'
  | 'color_picker'
  | 'color_picker_rgba'
  | 'uploader'
  | 'ios_font_selector'
  | 'android_font_selector';

type WithDefault<Field, Value, Initial> = Field extends { readonly initial_value: Initial }
  ? Value
  : Value | null | undefined;
