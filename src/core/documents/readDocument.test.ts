/*
 * Checks how published documents and plugin settings are cleaned when they are read. Tables of
 * cases pass raw values to `readDocument` or `readConfiguration` and compare the result with the
 * expected one. The small builders below wrap a fragment in a minimal valid layout, so that a case
 * shows only the part it is about.
 */
import { expect, test } from 'vitest';
import { builtInConfiguration } from '../../config/builtInConfiguration';
import { type Documents, readConfiguration, readDocument } from './readDocument';

/**
 * The list of addresses is taken out because `readDocument` has no shape for it.
 */
const { runtimeConfigurationUrls: _, ...documents } = builtInConfiguration;

test.each(Object.entries(documents))('the built-in document %s is read unchanged', (kind, document) => {
  // The round trip through JSON drops undefined members, as publishing would.
  const published = JSON.parse(JSON.stringify(document));
  const read = readDocument(kind as keyof Documents, published);
  // Nulls are removed on both sides, because reading drops a null where a shape is known but keeps
  // it under an unknown key.
  expect(withoutNulls(read)).toEqual(withoutNulls(published));
});

/**
 * The id is needed: a screen without one would be left out, together with the members under test.
 */
const screen = (members: object) => ({ screens: [{ id: 'a', ...members }] });
const component = (members: object) => screen({ ui_components: [{ component_type: 'list', ...members }] });
/**
 * Each limit gets a component of its own, so a refused limit can't affect its neighbours.
 */
const limited = (...limits: readonly unknown[]) =>
  screen({ ui_components: limits.map((item_limit) => ({ component_type: 'list', rules: { item_limit } })) });
/**
 * `toEqual` treats an undefined member like an absent one, so this stands for a limit that was
 * removed.
 */
const missing = undefined;

// Each row holds a name, the kind, the given document and the expected one. A refused value
// disappears from its parent, and the parent goes too if it needed that value. For example, `{
// plugin: {} }` has no identifier, so `plugin` is dropped, and then the whole entry, which needs
// `plugin`.
test.each<[string, keyof Documents, unknown, unknown]>([
  [
    'invalid screens are left out',
    'layout',
    { screens: [null, 'x', {}, { id: 7 }] },
    { screens: [{ id: '7' }] },
  ],
  [
    'null sections are left out',
    'layout',
    screen({ rules: null, hooks: null, ui_components: null }),
    screen({}),
  ],
  [
    'sections of a wrong type are left out',
    'layout',
    component({ styles: [], rules: 'x', data: { source: {} } }),
    component({ data: {} }),
  ],
  [
    'null components are left out',
    'layout',
    screen({ ui_components: [null, {}] }),
    screen({ ui_components: [] }),
  ],
  [
    'null children are left out',
    'layout',
    component({ ui_components: [null] }),
    component({ ui_components: [] }),
  ],
  [
    'null menu items are left out',
    'layout',
    screen({ navigations: [null, { category: 'menu', nav_items: [null] }] }),
    screen({ navigations: [{ category: 'menu', nav_items: [] }] }),
  ],
  [
    'invalid pictures of a menu are left out',
    'layout',
    screen({ navigations: [{ category: 'menu', assets: { menu_button: 5, back_button: 'back.png' } }] }),
    screen({ navigations: [{ category: 'menu', assets: { back_button: 'back.png' } }] }),
  ],
  [
    'invalid item limits are left out',
    'layout',
    limited('abc', '-3', -3, {}, true, '3', 0, ''),
    limited(missing, missing, missing, missing, missing, '3', 0, ''),
  ],
  [
    'texts that cannot be shown are left out',
    'layout',
    component({ localizations: { en: { title: {}, year: 2026, none: '' }, pt: 'x' } }),
    component({ localizations: { en: { year: '2026', none: '' } } }),
  ],
  [
    'content types without a screen are left out',
    'layout',
    { screens: [], content_types: { video: null, show: {} } },
    { screens: [], content_types: {} },
  ],
  [
    'null cell styles are left out',
    'cellStyles',
    { a: null, b: { configuration: { styles: null } } },
    { b: { configuration: {} } },
  ],
  ['plugins without an identifier are left out', 'pluginConfigurations', [null, {}, { plugin: {} }], []],
  [
    'null endpoints are left out',
    'pipesEndpoints',
    { endpoints: { a: null, b: { method: 5, context_keys: null } } },
    { endpoints: { b: {} } },
  ],
  ['invalid colours are left out', 'styles', { tv: { a: { color: 5 }, b: 'red' } }, { tv: { a: {} } }],
  [
    'null languages are left out',
    'remoteConfigurations',
    { localizations: { en: null } },
    { localizations: {} },
  ],
  ['unknown keys are kept', 'layout', { screens: [], more: null }, { screens: [], more: null }],
])('%s', (_name, kind, given, expected) => {
  expect(readDocument(kind, given)).toEqual(expected);
});

// Here the outermost value is refused, so there is nothing left to return. In `{ screens: {} }`
// the object is no list, so `screens` is removed, and the layout then lacks a member it needs.
test.each<[keyof Documents, unknown]>([
  ['layout', null],
  ['layout', {}],
  ['layout', { screens: {} }],
  ['pluginConfigurations', {}],
  ['pipesEndpoints', null],
  ['cellStyles', []],
  ['styles', '<html>'],
])('as a document of the kind %s, %j is refused', (kind, value) => {
  expect(() => readDocument(kind, value)).toThrow();
});

// Truthy values become true, except the text "false". Falsy values keep their own form, so 0 stays
// 0, and null stays in the document instead of being left out.
test.each([
  [true, true],
  ['true', true],
  [1, true],
  ['1', true],
  ['false', false],
  [false, false],
  [0, 0],
  ['', ''],
  [null, null],
])('a switch published as %j is read as %j', (published, expected) => {
  // Puts the same value into all three switches of a screen, so one row checks them together.
  const withSwitches = (value: unknown) =>
    screen({
      styles: { use_video_modal: value },
      general: { allow_screen_plugin_presentation: value, hide_app_nav_bar: value },
    });
  expect(readDocument('layout', withSwitches(published))).toEqual(withSwitches(expected));
});

test('the id of a collection may be a number', () => {
  const collection = (source: unknown) => component({ data: { source, type: 'TESSALINE_COLLECTION' } });
  expect(readDocument('layout', collection(12))).toEqual(collection('12'));
});

// Text is parsed first, and broken JSON stays as it was. A list is no record, so it comes back
// parsed but unchecked. Unknown members such as `size` keep their type: "3" stays text and 3 stays
// a number.
test.each([
  [
    '{"size":"3","localizations":{"en":{"title":{},"close":"Close"}}}',
    { localizations: { en: { close: 'Close' } }, size: '3' },
  ],
  [{ size: 3, localizations: 'x' }, { size: 3 }],
  ['["a","b"]', ['a', 'b']],
  ['not JSON', 'not JSON'],
  ['{"size":', '{"size":'],
  [undefined, undefined],
])("a plugin's configuration %j is read as %j", (published, expected) => {
  expect(readConfiguration(published)).toEqual(expected);
});

/** Removes null members, because null and a missing member mean the same. */
function withoutNulls(value: unknown): unknown {
  // A member for which the reviver returns undefined is deleted. `??` replaces only null, so 0,
  // false and the empty text survive.
  return JSON.parse(JSON.stringify(value), (_key, member) => member ?? undefined);
}
