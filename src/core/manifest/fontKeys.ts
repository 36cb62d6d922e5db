/*
 * Turns a label and a set of default values into flat lists of manifest fields for texts, spacing
 * and buttons. A default's camel case name selects a row, and the label with the row's suffix
 * becomes the field's key through `keyOf`. On phones the rows set the order of the fields; on
 * televisions the order of the defaults does. An `enable` default puts a switch at the front, and
 * the condition made with it is spread over the fields that depend on that switch. `buttonKey`
 * splits its defaults in two and hands the text half to `fontKey`, so that one switch governs the
 * whole button.
 */
import { ALIGNMENTS, SPACING_KEYS, TEXT_TRANSFORMS } from './cellLabelRows';
import { MANIFEST_FIELD_TYPES } from './fieldTypes';
import { type Defaults, keyOf } from './generateFields';
import { TV_FONT_FIELDS } from './rows';
import type { FieldCondition, ManifestField } from './types';
import { capitalize, toCamelCase } from './words';

/**
 * The index signature lets this type be passed to `spacingKey`, whose `extra` parameter is an open
 * record.
 */
interface Conditions {
  readonly conditional_fields?: readonly FieldCondition[];
  readonly [attribute: string]: unknown;
}

/**
 * One field: the name of its default, its type, the last words of its label, the last part of its key, and
 * other attributes.
 */
type TextRow = readonly [name: string, type: string, words: string, suffix: string, attributes?: object];

const { number_input, color_picker, select, font_selector, text_input } = MANIFEST_FIELD_TYPES;

/**
 * The first column must equal the name of the default exactly, while the suffix alone decides the
 * key: `fontFamilyiOS` with the label "Title" is stored under `title_ios_font_family`. The order
 * of the rows is the order of the fields.
 */
const TEXT_ROWS: readonly TextRow[] = [
  ['fontColor', color_picker, 'font color', 'font_color'],
  ['focusedFontColor', color_picker, 'focused font color', 'focused_font_color'],
  ['fontSize', number_input, 'font size', 'font_size'],
  ['fontFamilyiOS', font_selector.ios, 'font iOS', 'ios_font_family'],
  ['fontFamilyAndroid', font_selector.android, 'font Android', 'android_font_family'],
  ['lineHeight', number_input, 'line height', 'line_height'],
  ['letterSpacingiOS', number_input, 'letter spacing ios', 'letter_spacing_ios'],
  ['letterSpacingAndroid', number_input, 'letter spacing android', 'letter_spacing_android'],
  ['textTransform', select, 'text transform', 'text_transform', { options: TEXT_TRANSFORMS }],
  // misspelt, as in published configurations
  ['textAlignement', select, 'text alignment', 'text_alignement', { options: ALIGNMENTS }],
  ['numberOfLines', number_input, 'number of lines', 'number_of_lines'],
];
/** Fields that a text has only if they have a default. The other fields always exist. */
const OPTIONAL_TEXT = new Set(['focusedFontColor', 'textAlignement', 'numberOfLines']);

/**
 * These rows pass through `definedFields`, so a text without a background or radius default gets
 * no such field.
 */
const TEXT_BOX_ROWS: readonly TextRow[] = [
  ['backgroundColor', color_picker, 'background color', 'background_color'],
  ['cornerRadius', number_input, 'corner radius', 'corner_radius'],
];

const BUTTON_BOX_ROWS: readonly TextRow[] = [
  ['backgroundColor', color_picker, 'background color', 'background_color'],
  ['focusedBackgroundColor', color_picker, 'focused background color', 'focused_background_color'],
  ['cornerRadius', number_input, 'corner radius', 'corner_radius'],
  ['borderWidth', number_input, 'border width', 'border_width'],
  ['borderColor', color_picker, 'border color', 'border_color'],
  ['focusedBorderColor', color_picker, 'focused border color', 'focused_border_color'],
  ['borderCornerRadius', number_input, 'border corner radius', 'border_corner_radius'],
];

/**
 * Indexed by the camel case form of the suffix, because `tvFontFields` starts from the names of
 * the defaults.
 */
const TV_FONT_KEY_DATA = new Map(TV_FONT_FIELDS.map((row) => [toCamelCase(row.suffix), row]));

/** The font fields of a text on phones and tablets. */
export function fontKey(label: string, defaults: Defaults, given?: Conditions): readonly ManifestField[] {
  // With an `enable` default, `fields` holds the switch; otherwise both parts are empty and
  // spreading them adds nothing.
  const { fields, conditionalField } = getConditionalField(label, defaults);
  // Conditions from the caller replace the text's own and are not merged with them.
  const conditions = given ?? conditionalField;
  // An optional row needs only the name to be present, even with an undefined value. With empty
  // defaults, eight of the eleven rows remain, and their fields have no initial value.
  const text = TEXT_ROWS.filter(([name]) => !OPTIONAL_TEXT.has(name) || name in defaults);
  return [
    ...fields,
    ...text.map((row) => textField(label, defaults, row, conditions)),
    ...spacingKey(label, defaults, conditions),
    ...definedFields(label, defaults, TEXT_BOX_ROWS, conditions),
  ];
}

/** The font fields of a text on televisions: one field for each default. */
export function fontKeyTV(label: string, defaults: Defaults): readonly ManifestField[] {
  // The prefix goes into the condition only: the switch has the key `search_label_toggle`, and the
  // fields point to `styles/search_label_toggle`.
  const { fields, conditionalField } = getConditionalField(label, defaults, 'styles/');
  // The tooltip is taken out of the row's attributes and returned as `label_tooltip`, and only if
  // it isn't empty. A data key field brings a custom data key field directly after it, under the
  // same condition.
  const text = tvFontFields(label, defaults).flatMap(({ tooltip, ...field }) => {
    const described = { ...field, ...conditionalField, ...(tooltip ? { label_tooltip: tooltip } : {}) };
    return field.key === keyOf(label, 'data key')
      ? [described, { ...customDataKey(label), ...conditionalField }]
      : [described];
  });
  return [...fields, ...text];
}

/** The font fields of an action button's text. `tvActionButton` adds their conditions. */
export function tvActionButtonLabel(
  label: string,
  defaults: Defaults | null | undefined,
): readonly ManifestField[] {
  // Null and undefined both mean that the button has no such text, so not even a switch is made.
  if (!defaults) return [];
  const { fields } = getConditionalField(label, defaults, 'styles/');
  return [...fields, ...tvFontFields(label, defaults).map(({ tooltip, ...field }) => field)];
}

/**
 * Only undefined leaves a field out: 0 and null are real initial values. `extra` is spread last
 * and therefore wins over the properties set here.
 */
export const spacingKey = (
  label: string,
  defaults: Defaults,
  extra: Readonly<Record<string, unknown>> = {},
): readonly ManifestField[] =>
  SPACING_KEYS.filter((name) => defaults[toCamelCase(name)] !== undefined).map((name) => ({
    type: number_input,
    label: `${label} ${name}`,
    key: keyOf(label, name),
    initial_value: defaults[toCamelCase(name)],
    ...extra,
  }));

/**
 * The text fields get the label extended by "label", the box fields keep the button's own: for
 * "Button", `fontColor` gives `button_label_font_color` and `borderWidth` gives
 * `button_border_width`.
 */
export function buttonKey(label: string, defaults: Defaults): readonly ManifestField[] {
  const { fields, conditionalField } = getConditionalField(label, defaults);
  // These names must not reach `fontKey`. It would make a second switch from `enable`, and repeat
  // the background and the corner radius under the text's label. The border names may pass, since
  // no text row matches them.
  const box = new Set(['enable', 'backgroundColor', 'focusedBackgroundColor', 'cornerRadius']);
  // Spacing belongs to the button, and `fontKey` would otherwise emit it a second time for the
  // text.
  for (const name of SPACING_KEYS) box.add(toCamelCase(name));
  const letters = Object.fromEntries(Object.entries(defaults).filter(([name]) => !box.has(name)));
  return [
    ...fields,
    ...fontKey(`${label} label`, letters, conditionalField),
    ...spacingKey(label, defaults, conditionalField),
    ...definedFields(label, defaults, BUTTON_BOX_ROWS, conditionalField),
  ];
}

/** For an `enable` default: a switch, and the condition that shows the other fields while it is on. */
function getConditionalField(
  label: string,
  { enable }: Defaults,
  prefix = '',
): { fields: readonly ManifestField[]; conditionalField: Conditions } {
  // Only a missing default means "no switch". With `enable: false` the switch is made and starts
  // turned off.
  if (enable === undefined) return { fields: [], conditionalField: {} };
  const key = keyOf(label, 'toggle');
  return {
    fields: [{ type: 'switch', label: `Enable ${label}`, key, initial_value: enable }],
    conditionalField: { conditional_fields: [{ key: `${prefix}${key}`, condition_value: true }] },
  };
}

/**
 * Unlike the text rows in `fontKey`, a row needs a value other than undefined here; null, 0 and an
 * empty string count as values.
 */
const definedFields = (label: string, defaults: Defaults, rows: readonly TextRow[], conditions: Conditions) =>
  rows
    .filter(([name]) => defaults[name] !== undefined)
    .map((row) => textField(label, defaults, row, conditions));

/**
 * `initial_value` is left out entirely if the defaults don't have the name. Conditions come last,
 * so they override a row's attribute of the same name.
 */
const textField = (
  label: string,
  defaults: Defaults,
  [name, type, words, suffix, attributes]: TextRow,
  conditions: Conditions,
): ManifestField => ({
  type,
  label: `${label} ${words}`,
  key: keyOf(label, suffix),
  ...(name in defaults && { initial_value: defaults[name] }),
  ...attributes,
  ...conditions,
});

/**
 * Goes through the defaults, not the rows, so the caller sets the order. A name without a row is
 * skipped silently, which makes a misspelt default disappear without an error. The row's
 * attributes are spread last and win over the label, key and initial value made here.
 */
const tvFontFields = (label: string, defaults: Defaults): readonly ManifestField[] =>
  Object.entries(defaults).flatMap(([name, initial_value]) => {
    const row = TV_FONT_KEY_DATA.get(name);
    if (!row) return [];
    const { suffix, ...attributes } = row;
    return [{ label: capitalize(suffix), key: keyOf(label, suffix), initial_value, ...attributes }];
  });

/**
 * Has no initial value; `fontKeyTV` adds the condition.
 */
const customDataKey = (label: string): ManifestField => ({
  type: text_input,
  label: 'Custom data key',
  key: keyOf(label, 'custom data key'),
});
