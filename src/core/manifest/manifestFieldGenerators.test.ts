/*
 * Pins down the keys, order, initial values and conditions of the fields that the generators
 * return. Most of the expectations are literal keys, so a change to how labels and suffixes become
 * keys shows up here. Conditions are compared by key alone, through `conditionsOf`.
 */
import { expect, test } from 'vitest';
import { manifestFieldGenerators as generators } from './manifestFieldGenerators';
import type { ManifestField } from './types';
import { capitalize } from './words';

/**
 * If two fields had the same key, the later one would replace the earlier one here.
 */
const byKey = (fields: readonly ManifestField[]) =>
  Object.fromEntries(fields.map((field) => [field.key, field]));
/**
 * Gives undefined, not an empty list, for a field without conditions.
 */
const conditionsOf = (field: ManifestField | undefined) => field?.conditional_fields?.map(({ key }) => key);

// Only "tvOS" keeps its spelling; the lower case "ios" is capitalized like an ordinary word.
test('platform names keep their own capital letters', () => {
  expect(capitalize('tvOS font size ios')).toBe('tvOS Font Size Ios');
});

test('the key of a switch ends in "_switch" for the labels of a cell, and in "_toggle" for other texts', () => {
  // The null default still yields a field, because only undefined leaves one out. `enable` becomes
  // "switch" in the key but stays "Enable" in the label.
  const { fields } = generators.mobileCellLabel('Text Label 1', '', { customDataKey: null, enable: false });
  expect(fields.map(({ key, label, initial_value }) => [key, label, initial_value])).toEqual([
    ['text_label_1_switch', 'Enable', false],
    ['text_label_1_custom_data_key', 'Custom Data Key', null],
  ]);

  // The switch comes first and the font colour is the first text row, so the first two fields are
  // enough.
  const [toggle, colour] = generators.fontKey('Text Label 1', { enable: true, fontColor: '#FFFFFFFF' });
  expect(toggle).toMatchObject({ key: 'text_label_1_toggle', label: 'Enable Text Label 1' });
  expect(conditionsOf(colour)).toEqual(['text_label_1_toggle']);
});

test('the key for text alignment is misspelt as in published configurations', () => {
  const keys = (defaults: object) =>
    generators.fontKey('Text label 1', { ...defaults }).map(({ key }) => key);
  expect(keys({ textAlignement: 'center' })).toContain('text_label_1_text_alignement');
  // The correctly spelt name matches no row, so it is dropped without an error.
  expect(keys({ textAlignment: 'center' }).filter((key) => key.includes('align'))).toEqual([]);
});

test('the custom data key of a label in a television cell is always empty at first', () => {
  // The given `extensions.genre` must not come through: `tvCellLabel` overwrites it with an empty
  // string.
  const group = generators.tvCellLabel({
    label: 'Text label 1',
    description: '',
    defaults: { customDataKey: 'extensions.genre' },
  });
  expect(group.fields).toMatchObject([{ key: 'text_label_1_custom_data_key', initial_value: '' }]);
});

test('the data key field of a television text is followed by a custom data key field', () => {
  // `dataKey` alone produces the first two keys; the font size then follows in the order of the
  // defaults.
  const keys = generators
    .fontKeyTV('Search Label', { dataKey: 'title', tvosFontSize: 40 })
    .map(({ key }) => key);
  expect(keys).toEqual([
    'search_label_data_key',
    'search_label_custom_data_key',
    'search_label_tvos_font_size',
  ]);
});

test('the initial position of the buttons is the first of their possible positions', () => {
  const { fields } = generators.tvActionButtonsContainer({
    label: 'TV Buttons Container',
    description: '',
    defaults: { buttonsEnabled: true, position: ['on_top', 'text_label_1'] },
  });
  const { tv_buttons_container_buttons_enabled: enabled, tv_buttons_container_position: position } =
    byKey(fields);
  // The default is a list of choices, and its first entry becomes the initial value.
  expect(position?.initial_value).toBe('on_top');
  expect(conditionsOf(position)).toEqual(['styles/tv_buttons_container_buttons_enabled']);
  // The switch that the position depends on has no condition itself.
  expect(conditionsOf(enabled)).toBeUndefined();
});

// Each row holds `isFirstButton`, the expected condition keys of the icon's width, and the
// expected `rules`. A later button has a second condition, on independent styles.
test.each([
  [true, ['styles/tv_buttons_button_1_asset_enabled'], undefined],
  [
    false,
    ['styles/tv_buttons_button_1_asset_enabled', 'styles/tv_buttons_container_independent_styles'],
    'all_conditions',
  ],
])('a button icon (first button: %s) is shown while %j is on', (isFirstButton, conditions, rules) => {
  const { fields } = generators.tvActionButton({
    label: 'TV Buttons Button 1',
    description: '',
    defaults: { buttonEnabled: true, assignAction: '', assetEnabled: true, assetWidth: 30 },
    label1Defaults: { enable: true, fontColor: '' },
    isFirstButton,
  });
  // The common prefix is removed for reading; the order of the fields is part of the check.
  expect(fields.map(({ key }) => key.replace('tv_buttons_button_1_', ''))).toEqual([
    'button_enabled',
    'assign_action',
    'asset_enabled',
    'asset_width',
    'label_1_toggle',
    'label_1_font_color',
  ]);
  expect(conditionsOf(fields[0])).toEqual(['styles/tv_buttons_container_buttons_enabled']);
  expect(conditionsOf(fields[1])).toEqual(['styles/tv_buttons_button_1_button_enabled']);
  // Without expected rules the pattern is an empty object, which matches whatever `rules` is.
  expect(fields[3]).toMatchObject(rules ? { rules } : {});
  expect(conditionsOf(fields[3])).toEqual(conditions);
});

// The section in front of the slash is exchanged, `general/y` becoming
// `custom_configuration_fields/y`, also for fields inside a group.
test("in a plugin's own configuration, conditions point to fields of that configuration", () => {
  const field = {
    key: 'x',
    type: 'switch',
    conditional_fields: [{ key: 'general/y', condition_value: true }],
  };
  const [group, plain] = generators.remapConditionalFieldsForPluginGallery(
    generators.fieldsGroup('Group', '', [field], false),
    { key: 'z', type: 'switch' },
  );
  expect(group).toMatchObject({
    folded: false,
    fields: [{ conditional_fields: [{ key: 'custom_configuration_fields/y' }] }],
  });
  // An item without conditions comes back with nothing added.
  expect(plain).toEqual({ key: 'z', type: 'switch' });
});
