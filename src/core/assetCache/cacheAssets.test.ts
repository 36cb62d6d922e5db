/*
 * Checks the asset cache across several simulated starts of the app, with a fake bridge in place
 * of the host's file storage. Each start shows what earlier starts recorded, then lets the delayed
 * storing run, so the effect of storing is visible one start later. The last tests call
 * `collectAssets` and `deleteFolders` directly to check which texts and paths they accept.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { host } from '../../host/host';
import { localStorage } from '../bridge/storage';
import { cacheAssets } from './cacheAssets';
import { collectAssets } from './collectAssets';
import { deleteFolders } from './files';
import './storeAssets';

const ROOT = '/files';
/**
 * Reports success for each file except those ending in `.jpeg`, which stand for images that the
 * host can't store.
 */
const storeFiles = vi.fn(async (files: readonly { file: string }[]) =>
  Object.fromEntries(files.filter(({ file }) => !file.endsWith('.jpeg')).map(({ file }) => [file, true])),
);
const remove = vi.fn(async (_: string) => undefined);
/**
 * There is no `getStoredFiles` here, so the cache has to work without it; one test adds it.
 */
const bridge = { getFilesDirectory: async () => ROOT, storeFiles, delete: remove };

beforeEach(async () => {
  // Clears the recorded calls but keeps the implementations given to `vi.fn`.
  vi.clearAllMocks();
  // The saved record would otherwise carry over from one test to the next.
  await localStorage.removeItem('APP_ASSETS_CACHE_DATA_KEY');
  host.OfflineAssetsBridge = bridge;
  // Storing waits 3000 milliseconds, which fake timers skip.
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/**
 * The badge is a `.jpeg`, so the fake host never stores it and it is requested again on later
 * starts.
 */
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

/** Starts the app, lets it store new images, and returns the images that the configuration showed. */
async function start(given: ReturnType<typeof configuration>) {
  // The result is fixed before the timers run, so it can't contain images stored by this same
  // start.
  const shown = await cacheAssets(given);
  await vi.runAllTimersAsync();
  return {
    icon: shown.layout.screens?.[0]?.assets?.icon,
    badge: shown.cellStyles.cell.configuration.assets.badge,
  };
}
/**
 * Reads the file extensions from the latest storing request, sorted so that the order of
 * collection doesn't matter.
 */
const requestedTypes = () => storeFiles.mock.lastCall?.[0].map(({ file }) => file.split('.').at(-1)).sort();

test('a start shows the images that earlier starts stored, and stores new images for the next start', async () => {
  const web = { icon: 'https://a.test/icon.png', badge: 'https://a.test/badge.jpeg?v=1' };
  // Nothing is recorded yet, so both images keep their web addresses.
  expect(await start(configuration('one', web.icon))).toEqual(web);
  expect(requestedTypes()).toEqual(['jpeg', 'png']);

  const second = await start(configuration('one', web.icon));
  // the host could not store the badge
  expect(second).toEqual({ ...web, icon: expect.stringMatching(/^\/files\/rivers\/[0-9a-f]{32}\.png$/) });
  // The icon is already recorded, so only the failed badge is requested again.
  expect(requestedTypes()).toEqual(['jpeg']);

  expect((await start(configuration('one', 'https://a.test/new.png'))).icon).toBe('https://a.test/new.png');
  // The old icon is no longer used by its address or its file, so its file is the one deletion.
  expect(remove.mock.calls).toEqual([[second.icon]]);
});

test("the pictures of the layout's shared menu are stored too", async () => {
  const { layout, ...others } = configuration('one', 'https://a.test/icon.png');
  const assets = { button: 'https://a.test/menu.png' };
  // `as const` keeps the texts as literal types instead of widening them to `string`.
  const navigations = [{ category: 'menu', navigation_type: 'side', assets }] as const;
  await cacheAssets({ ...others, layout: { ...layout, navigations } });
  await vi.runAllTimersAsync();
  expect(storeFiles.mock.lastCall?.[0]).toContainEqual(expect.objectContaining({ url: assets.button }));
});

// The query is not part of the file name, so both versions share one file. The recorded address
// differs, which makes the image count as new but not as removed.
test('an image whose address has a new query overwrites the stored file, which is not deleted', async () => {
  await start(configuration('one', 'https://a.test/icon.png?v=1'));
  const changed = configuration('one', 'https://a.test/icon.png?v=2');
  // Stored files are looked up by full address, so the new query isn't found until the file has
  // been stored again.
  expect((await start(changed)).icon).toBe('https://a.test/icon.png?v=2');
  expect(remove).not.toHaveBeenCalled();
  expect((await start(changed)).icon).toContain('/files/');
});

test('stored images that have gone missing are downloaded again', async () => {
  const given = configuration('one', 'https://a.test/icon.png');
  await start(given);
  // The host now reports no stored files, so the record alone must not be believed.
  host.OfflineAssetsBridge = { ...bridge, getStoredFiles: async () => [] };
  expect((await start(given)).icon).toBe('https://a.test/icon.png');
  expect(requestedTypes()).toEqual(['jpeg', 'png']);
});

test('stored images that an app update has moved are shown from the new folder and not downloaded again', async () => {
  const given = configuration('one', 'https://a.test/icon.png');
  await start(given);
  // The record was written with the old root, so its paths have to be moved to the new one when it
  // is read.
  host.OfflineAssetsBridge = { ...bridge, getFilesDirectory: async () => '/moved/files' };
  expect((await start(given)).icon).toMatch(/^\/moved\/files\/rivers\/[0-9a-f]{32}\.png$/);
  expect(requestedTypes()).toEqual(['jpeg']);
});

test('when the host fails to store new images, the images stored before are kept', async () => {
  await start(configuration('one', 'https://a.test/icon.png'));
  // Fails once, for the start with layout `two`; later calls store as usual.
  storeFiles.mockRejectedValueOnce(new Error('disk full'));
  await start(configuration('two', 'https://a.test/other.png'));
  // Layout `two` doesn't use the old icon, so a successful start would have deleted it.
  expect(remove).not.toHaveBeenCalled();
  expect((await start(configuration('one', 'https://a.test/icon.png'))).icon).toContain('/files/');
});

// The whole text must be a web address of an image. A query is allowed, but an address inside JSON
// or a sentence doesn't count, nor does a local path.
test.each([
  ['https://a.test/x.png', 1],
  ['http://a.test/x.jpg?size=2', 1],
  ['{"icon":"https://a.test/x.png"}', 0],
  ['see https://a.test/x.png', 0],
  ['/files/rivers/x.png', 0],
])('the text %s contains %i images to store', (text, count) => {
  expect(collectAssets({ text }, ROOT, 'rivers')).toHaveLength(count);
});

test('no source name or path can write or delete outside the cache, or delete its root folder', async () => {
  for (const source of ['..', '', '../../other', 'a/b']) {
    const [asset] = collectAssets({ image: 'https://a.test/x.png' }, ROOT, source);
    // Each of these source names is replaced by 32 hexadecimal digits, so none of its characters
    // reach the path.
    expect(asset?.file).toMatch(/^\/files\/[0-9a-f]{32}\/[0-9a-f]{32}\.png$/);
  }
  expect(collectAssets({ image: 'https://a.test/x.png/../../etc' }, ROOT, 'rivers')).toEqual([]);

  // Of these, only the last lies below the root; the others are the root itself, lead out of it or
  // are empty.
  await deleteFolders([ROOT, `${ROOT}/`, `${ROOT}/../other`, '/elsewhere', '', `${ROOT}/rivers`]);
  expect(remove.mock.calls).toEqual([[`${ROOT}/rivers`]]);
});
