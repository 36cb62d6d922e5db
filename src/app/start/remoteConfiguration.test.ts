/*
 * Runs getRemoteContextData with http.get replaced by a table of documents under their addresses,
 * and checks the actions it dispatches. A fresh store and a fresh copy of the table are made
 * before each test, so a test first changes the table, the addresses or the store and then calls
 * load. That helper picks phone or tablet, collects the actions and returns their payloads by
 * type. A test for a broken document expects the promise to reject instead.
 */
import { isNil, omitBy } from 'es-toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { builtInConfiguration } from '../../config/builtInConfiguration';
import { merge } from '../../core/store/appData';
import { appStore } from '../../core/store/appStore';
import type { StoreAction } from '../../core/store/context';
import type { RuntimeConfigurationUrls } from '../../core/types/configuration';
import type { PluginRecord } from '../../core/types/plugin';
import * as deviceShape from '../../core/utils/deviceShape';
import { http } from '../../core/utils/http';
import { createVettoStore } from '../createVettoStore';
import { getRemoteContextData } from './remoteConfiguration';

/**
 * Neither cell style address contains the id of a layout in DOCUMENTS, so the loader has to put it
 * in. With the id "phone", the second-to-last segment of /layouts/built-in/cell_styles.json is
 * replaced, which gives /layouts/phone/cell_styles.json.
 */
const URLS = {
  styles_url: '/styles.json',
  plugin_configurations_url: '/plugins.json',
  layout_url: '/layout.json',
  tablet_layout_url: '/tablet_layout.json',
  cell_styles_url: '/layouts/built-in/cell_styles.json',
  tablet_cell_styles_url: '/layouts/built-in-tablet/cell_styles.json',
};
const NAVIGATIONS = [
  { category: 'menu', navigation_type: 'known' },
  { category: 'nav_bar', navigation_type: 'known' },
];
const HOME = { id: 'home', home: true, navigations: NAVIGATIONS };
/**
 * Cell styles exist only under the ids "phone" and "wide". A request to an unchanged built-in
 * address therefore ends in the 404 of the fake, and cannot pass unnoticed.
 */
const DOCUMENTS: Record<string, unknown> = {
  '/styles.json': {},
  '/plugins.json': [{ plugin: { identifier: 'known' }, configuration_json: '{"a":1}' }],
  '/layout.json': { id: 'phone', screens: [HOME], content_types: { video: { screen_id: 'p' } } },
  '/tablet_layout.json': { id: 'wide', screens: [HOME], content_types: {} },
  '/layouts/phone/cell_styles.json': { phone: {} },
  '/layouts/wide/cell_styles.json': { wide: {} },
};
/**
 * The published plugin configurations have no entry for "other", so its "old" configuration must
 * be null after loading.
 */
const plugins = [
  { identifier: 'known', module: {} },
  { identifier: 'other', configuration: 'old' },
] as PluginRecord[];

let documents: Record<string, unknown>;
beforeEach(() => {
  createVettoStore();
  // The copy is shallow: tests may add, replace or delete whole documents, but a change inside one
  // would leak into the next test.
  documents = { ...DOCUMENTS };
  vi.spyOn(http, 'get').mockImplementation(async (url) => {
    if (!(url in documents)) throw new Error('404');
    return { status: 200, data: documents[url] };
  });
});
afterEach(() => vi.restoreAllMocks());

/**
 * The Map keeps the order in which the action types were first dispatched, which the check of
 * plugins before rivers relies on. If a type were dispatched twice, only its last payload would
 * remain.
 */
async function load(isTablet: boolean, urls: RuntimeConfigurationUrls = URLS) {
  vi.spyOn(deviceShape, 'isTabletWindow').mockReturnValue(isTablet);
  const actions: StoreAction[] = [];
  await getRemoteContextData((action) => actions.push(action), urls, plugins);
  return new Map(actions.map(({ type, payload }) => [type, payload]));
}

test('a phone loads the cell styles of the published layout', async () => {
  const loaded = await load(false);
  expect(loaded.get('LOAD_CELLSTYLES')).toEqual({ phone: {} });
  expect(loaded.get('LOAD_CONTENTTYPES')).toEqual({ video: { screen_id: 'p' } });
  expect(loaded.get('LOAD_PLUGINS')).toMatchObject([{ configuration: { a: 1 } }, { configuration: null }]);
  expect([...loaded.keys()].indexOf('LOAD_PLUGINS')).toBeLessThan([...loaded.keys()].indexOf('LOAD_RIVERS'));
});

test('a layout that a link has chosen stays when the published configuration arrives', async () => {
  // The flag is set before loading, but getRemoteContextData reads it only once the documents have
  // arrived. It then leaves out the three layout slices and still dispatches the rest.
  appStore.dispatch(merge({ isLayoutChosen: true }));
  const loaded = [...(await load(false)).keys()];
  expect(loaded).toEqual(
    expect.arrayContaining(['LOAD_STYLES', 'LOAD_PLUGINS', 'LOAD_PLUGINCONFIGURATIONS']),
  );
  for (const slice of ['RIVERS', 'CONTENTTYPES', 'CELLSTYLES']) expect(loaded).not.toContain(`LOAD_${slice}`);
});

test('a tablet loads the cell styles of the tablet layout', async () => {
  expect((await load(true)).get('LOAD_CELLSTYLES')).toEqual({ wide: {} });
});

test.each(['tablet_layout_url', 'tablet_cell_styles_url'])(
  'a tablet loads the layout and the cell styles of the phone if there is no %s',
  async (key) => {
    // The undefined address is removed by omitBy, so the first round tests an absent key, while
    // the second keeps the key in place. contextOf uses the tablet layout only together with
    // tablet cell styles, so losing either one must bring back both phone documents.
    for (const address of [undefined, '']) {
      const loaded = await load(true, omitBy({ ...URLS, [key]: address }, isNil));
      expect(loaded.get('LOAD_CONTENTTYPES')).toEqual({ video: { screen_id: 'p' } });
      expect(loaded.get('LOAD_CELLSTYLES')).toEqual({ phone: {} });
    }
  },
);

test('after a failed request for the layout, the cell styles still belong to the published layout', async () => {
  // Only the first call of http.get fails. loadFromUrls starts with the layout, and loadLayout
  // asks for it a second time, so the id "phone" is still known when the address of the cell
  // styles is built.
  vi.mocked(http.get).mockRejectedValueOnce(new Error('offline'));
  expect((await load(false)).get('LOAD_CELLSTYLES')).toEqual({ phone: {} });
});

// A rejection is enough to show that the store is unchanged, because the documents are read and
// the home screen is looked up before loadAppContextData is called.
test.each([
  ['no home screen', { id: 'phone', screens: [{ ...HOME, home: false }] }],
  ['no menu', { id: 'phone', screens: [{ ...HOME, navigations: NAVIGATIONS.slice(1) }] }],
  [
    'a menu that no plugin provides',
    {
      id: 'phone',
      screens: [{ ...HOME, navigations: [{ ...NAVIGATIONS[0], navigation_type: 'x' }, NAVIGATIONS[1]] }],
    },
  ],
  ['no screens', { id: 'phone', screens: null }],
])('a layout with %s leaves the store as it is', async (_, layout) => {
  documents['/layout.json'] = layout;
  await expect(load(false)).rejects.toThrow();
});

test('a plugin that selects the layout gets its built-in configuration', async () => {
  // The mock returns undefined, so loading goes on with URLS. The hook runs before any published
  // document is requested, so tablet_theme can only come from the built-in configuration.
  const selectLayout = vi.fn();
  const chooser = { identifier: 'default_theme', module: { selectLayout }, configuration: null };
  await getRemoteContextData(vi.fn(), URLS, [...plugins, chooser as unknown as PluginRecord]);
  const [{ plugin }] = selectLayout.mock.lastCall ?? [];
  expect(plugin.configuration).toMatchObject({ tablet_theme: true });
});

test('a document without an address is taken from the built-in configuration', async () => {
  const { cell_styles_url: _, ...urls } = URLS;
  const loaded = await load(false, urls);
  expect(loaded.has('LOAD_RIVERS')).toBe(true);
  expect(loaded.get('LOAD_CELLSTYLES')).toBe(builtInConfiguration.cellStyles);
  expect(loaded.get('LOAD_PIPESENDPOINTS')).toBe(builtInConfiguration.pipesEndpoints.endpoints);
});

test('the built-in endpoints are used if the published document has none', async () => {
  // This document arrives but has no endpoints. It must be dropped before the documents are
  // merged, because published ones are spread over the built-in ones and would replace the
  // endpoints.
  documents['/endpoints.json'] = {};
  const loaded = await load(false, { ...URLS, pipes_endpoints_url: '/endpoints.json' });
  expect(loaded.get('LOAD_CELLSTYLES')).toEqual({ phone: {} });
  expect(loaded.get('LOAD_PIPESENDPOINTS')).toBe(builtInConfiguration.pipesEndpoints.endpoints);
});

test('if one document is missing, the store does not change', async () => {
  delete documents['/styles.json'];
  await expect(load(false)).rejects.toThrow('cannot retrieve configuration data for styles_url');
});
