import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { StoreAction } from '../../core/store/context';
import type { PluginRecord } from '../../core/types/plugin';
import * as dimensions from '../../core/utils/dimensions';
import { http } from '../../core/utils/http';
import { getRemoteContextData } from './remoteConfiguration';

const URLS = {
  styles_url: '/styles.json',
  plugin_configurations_url: '/plugins.json',
  layout_url: '/layout.json',
  tablet_layout_url: '/tablet_layout.json',
  cell_styles_url: '/layouts/built-in/cell_styles.json',
  tablet_cell_styles_url: '/layouts/built-in-tablet/cell_styles.json',
};
const DOCUMENTS: Record<string, unknown> = {
  '/styles.json': {},
  '/plugins.json': [{ plugin: { identifier: 'known' }, configuration_json: '{"a":1}' }],
  '/layout.json': { id: 'phone', screens: [], content_types: { video: { screen_id: 'p' } } },
  '/tablet_layout.json': { id: 'wide', screens: [], content_types: {} },
  '/layouts/phone/cell_styles.json': { phone: {} },
  '/layouts/wide/cell_styles.json': { wide: {} },
};
const plugins = [{ identifier: 'known' }, { identifier: 'other', configuration: 'old' }] as PluginRecord[];

let documents: Record<string, unknown>;
beforeEach(() => {
  documents = { ...DOCUMENTS };
  vi.spyOn(http, 'get').mockImplementation(async (url) => {
    if (!(url in documents)) throw new Error('404');
    return { data: documents[url] };
  });
});
afterEach(() => vi.restoreAllMocks());

async function load(isTablet: boolean) {
  vi.spyOn(dimensions, 'isTabletWindow').mockReturnValue(isTablet);
  const actions: StoreAction[] = [];
  await getRemoteContextData((action) => actions.push(action), URLS, plugins);
  return new Map(actions.map(({ type, payload }) => [type, payload]));
}

test('a phone takes the cell styles of the layout that was published', async () => {
  const loaded = await load(false);
  expect(loaded.get('LOAD_CELLSTYLES')).toEqual({ phone: {} });
  expect(loaded.get('LOAD_CONTENTTYPES')).toEqual({ video: { screen_id: 'p' } });
  expect(loaded.get('LOAD_PLUGINS')).toMatchObject([{ configuration: { a: 1 } }, { configuration: null }]);
  expect([...loaded.keys()].indexOf('LOAD_PLUGINS')).toBeLessThan([...loaded.keys()].indexOf('LOAD_RIVERS'));
});

test('a tablet takes its own layout and cell styles', async () => {
  expect((await load(true)).get('LOAD_CELLSTYLES')).toEqual({ wide: {} });
});

test('one missing document leaves the store as it is', async () => {
  delete documents['/styles.json'];
  await expect(load(false)).rejects.toThrow('cannot retrieve configuration data for styles_url');
});
