import { beforeEach, expect, test, vi } from 'vitest';
import { host } from '../../host/host';
import { localStorage } from '../bridge/storage';
import { cacheAssets } from './cacheAssets';
import { collectAssets, deleteFolders } from './files';

const ROOT = '/files';
const storeFiles = vi.fn(async (files: readonly { file: string }[]) =>
  Object.fromEntries(files.filter(({ file }) => !file.endsWith('.jpeg')).map(({ file }) => [file, true])),
);
const remove = vi.fn(async () => undefined);

beforeEach(async () => {
  vi.clearAllMocks();
  await localStorage.removeItem('APP_ASSETS_CACHE_DATA_KEY');
  host.OfflineAssetsBridge = { getFilesDirectory: async () => ROOT, storeFiles, delete: remove };
});

const configuration = (layoutId: string, icon: string) => ({
  layout: {
    id: layoutId,
    screens: [
      { id: 'home', assets: { icon } },
      { id: 'other', ui_components: [] },
    ],
  },
  pluginConfigurations: [],
  cellStyles: { cell: { configuration: { assets: { badge: 'https://a.test/badge.jpeg?v=1' } } } },
});

test('stored images replace their addresses, and a second start downloads only what is new', async () => {
  const first = await cacheAssets(configuration('one', 'https://a.test/icon.png'));
  expect(first.layout.screens?.[0]?.assets?.icon).toMatch(/^\/files\/rivers\/[0-9a-f]{32}\.png$/);
  // the host could not store this one
  expect(first.cellStyles.cell?.configuration?.assets?.badge).toBe('https://a.test/badge.jpeg?v=1');

  const second = await cacheAssets(configuration('one', 'https://a.test/icon.png'));
  expect(second.layout).toEqual(first.layout);
  expect(storeFiles.mock.lastCall?.[0].map(({ file }) => file.split('.').at(-1))).toEqual(['jpeg']);

  const changed = await cacheAssets(configuration('one', 'https://a.test/new.png'));
  expect(remove).toHaveBeenCalledWith(first.layout.screens?.[0]?.assets?.icon);
  expect(changed.layout.screens?.[0]?.assets?.icon).not.toBe(first.layout.screens?.[0]?.assets?.icon);
});

test('a host that fails leaves the configuration as it came', async () => {
  storeFiles.mockRejectedValueOnce(new Error('disk full'));
  const given = configuration('one', 'https://a.test/icon.png');
  expect(await cacheAssets(given)).toBe(given);
});

test('outside names never lead out of the cache, nor to its root', async () => {
  for (const source of ['..', '', '../../other', 'a/b']) {
    const [asset] = collectAssets({ image: 'https://a.test/x.png' }, ROOT, source);
    expect(asset?.file).toMatch(/^\/files\/[0-9a-f]{32}\/[0-9a-f]{32}\.png$/);
  }
  expect(collectAssets({ image: 'https://a.test/x.png/../../etc' }, ROOT, 'rivers')).toEqual([]);

  await deleteFolders([ROOT, `${ROOT}/`, `${ROOT}/../other`, '/elsewhere', '', `${ROOT}/rivers`]);
  expect(remove.mock.calls).toEqual([[`${ROOT}/rivers`]]);
});
