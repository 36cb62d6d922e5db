/*
 * Runs the real `DownloadManager` against a small imitation of the device. Host records and stored
 * files live in module variables, which the fake bridges change and `beforeEach` empties, so a
 * second `startApp` within a test behaves like a restart. Tests press an entry's button, choose
 * from the buttons of the last alert, and then compare the manager's state with what is left on
 * the device.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { localStorage } from '../../core/bridge/storage';
import type { HookModalContextValue } from '../../core/screenHooks/VettoHookModalContext';
import { appStore } from '../../core/store/appStore';
import type { PipesEntry } from '../../core/types/feed';
import type { AlertButton, OfflineItemRecord } from '../../host/contract';
import { host } from '../../host/host';
// imported here so that the tests need not wait until the app loads it
import '../../core/assetCache/collectAssets';
import { DownloadManager } from './DownloadManager';
import type { DownloadsConfiguration } from './manifest';

/**
 * `vi.mock` is moved above the imports, so its factory can only use a function that was created in
 * `vi.hoisted`. By default the hooks succeed and return the entry unchanged.
 */
const runHooks = vi.hoisted(() =>
  vi.fn(async (entry: PipesEntry) => ({ success: true as boolean, payload: entry })),
);
vi.mock('../../core/screenHooks/runEntryHooks', () => ({ runVettoHooksForEntry: runHooks }));

const PICTURE = 'https://a.test/x.png';
const film = (id: string | number = 'film'): PipesEntry => ({
  id,
  title: 'A film',
  type: { value: 'video' },
  content: { src: 'https://a.test/x.mp4', type: 'video/mp4' },
  media_group: [{ type: 'image', media_item: [{ src: PICTURE }] }],
});
/** The buttons' labels, each named after the button's action. */
const TEXTS = {
  retry_download_prompt: 'retry',
  delete_download_prompt: 'delete',
  cancel_download_prompt: 'cancel',
  play_item_prompt: 'play',
  confirmation_alert_confirm_button: 'sure',
  cancel_button_label: 'close',
};

let records: OfflineItemRecord[] = [];
let stored: Record<string, boolean> = {};
const forget = async (id: unknown) => {
  records = records.filter(({ identifier }) => identifier !== id);
};
const bridge = {
  getAllStates: async () => records,
  enqueueItem: vi.fn(async (entry: PipesEntry) => {
    // The host only accepts the download here. Progress has to be reported by the test.
    records = [...records, { identifier: entry.id as string, state: 'IN_PROGRESS' }];
  }),
  cancelItem: vi.fn(forget),
  deleteItem: vi.fn(forget),
};
const assets = {
  getFilesDirectory: async () => '/files',
  getStoredFiles: async () => Object.keys(stored),
  storeFiles: vi.fn(async (files: readonly { file: string }[]) => {
    stored = { ...stored, ...Object.fromEntries(files.map(({ file }) => [file, true])) };
    return stored;
  }),
  delete: async (path: string) => {
    // The added slash keeps folders apart whose names start alike: deleting `a/film` must not
    // remove the files of `a/film2`.
    stored = Object.fromEntries(Object.entries(stored).filter(([file]) => !file.startsWith(`${path}/`)));
  },
};
/**
 * The buttons stay after one is chosen, so a test can choose again without a new press.
 */
let buttons: readonly AlertButton[] = [];
const push = vi.fn();

const rivers = {
  details: { id: 'details', type: 'general_content' },
  player: { id: 'player', plugin_type: 'player' },
};
/** Publishes the screen that films open. */
const publish = (screen_id: keyof typeof rivers) =>
  appStore.set({
    getState: () => ({ appData: { layoutVersion: 'v2' }, rivers, contentTypes: { video: { screen_id } } }),
  } as never);

beforeEach(async () => {
  // Clears recorded calls but keeps the implementations, so a test that replaces one for good has
  // to put it back.
  vi.clearAllMocks();
  publish('player');
  records = [];
  stored = {};
  host.OfflineContentModule = bridge;
  host.OfflineAssetsBridge = assets;
  host.dialogs.alert = (_title, _message, given = []) => {
    buttons = given;
  };
  // The manager's own list of downloads is kept in the storage, apart from `records` and `stored`,
  // and would otherwise leak into the next test.
  await localStorage.removeItem('downloads', 'offline-content-button');
});

/** Starts the app with a new manager. Downloads and files from an earlier start are still on the device. */
function startApp(connectionType = 'wifi') {
  const manager = new DownloadManager();
  const settings = {} as DownloadsConfiguration;
  const modal = {} as HookModalContextValue;
  manager.configure(settings, TEXTS, { push, replace: vi.fn() }, modal, vi.fn(), connectionType);
  return {
    manager,
    state: (id: string | number = 'film') => manager.getState()[id]?.state,
    press: (entry = film()) => manager.invokeAction(entry),
    report: (state: string) => manager.handleStateChange({ identifier: 'film', state }),
    feed: async () => (await manager.getDataSource()).feed.entry ?? [],
  };
}
/**
 * A label that the last alert does not offer is ignored without an error, so the assertions that
 * follow must show the effect.
 */
const choose = (text: string) => buttons.find((button) => button.text === text)?.onPress?.();
const pictureOf = (entry?: PipesEntry) => JSON.stringify(entry?.media_group);
/**
 * Gives the manager's unawaited promise chains time to finish.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

async function download(app: ReturnType<typeof startApp>) {
  await app.press();
  await settled();
  // The host's record changes along with the report, because a restarted app learns the state from
  // the records alone.
  records = [{ identifier: 'film', state: 'COMPLETED' }];
  app.report('COMPLETED');
}

test('a finished download is listed and played with its stored pictures, after a restart too', async () => {
  await download(startApp());
  const app = startApp();
  app.manager.getItemState(film()); // a button is rendered before the device has reported its downloads
  await app.manager.initializeState();

  const [entry] = await app.feed();
  expect(pictureOf(entry)).toContain('/files/download-film/');
  expect(entry?.extensions).toEqual({ supports_offline: true });

  await app.press();
  choose('play');
  expect(push).toHaveBeenCalledExactlyOnceWith(entry);
});

test.each([true, false])(
  'a film whose type opens its details plays from the menu if the hooks of the details allow it: %s',
  async (success) => {
    publish('details');
    const app = startApp();
    await download(app);
    await app.press();
    // Set only now, because the download runs the hooks as well and would use up the single
    // replacement.
    runHooks.mockImplementationOnce(async (payload) => ({ success, payload }));
    choose('play');
    await settled();
    expect(push.mock.calls).toMatchObject(success ? [[{ id: 'film', screen_type: 'player' }]] : []);
  },
);

test('the feed contains all downloads, even if it is requested while they are being read', async () => {
  const app = startApp();
  // The expected order below is that of object keys: integer-like ids ascending, then the others
  // in the order they were added.
  for (const id of ['20', '3', 'abc']) await app.press(film(id));
  await settled();
  const next = startApp();
  // Deliberately not awaited, so that the feed is requested while the records are still being
  // read.
  void next.manager.initializeState();
  next.manager.getItemState(film('other'));
  expect((await next.feed()).map(({ id }) => id)).toEqual(['3', '20', 'abc']);
});

test('on a mobile network, a download starts only after the viewer has confirmed it', async () => {
  const app = startApp('cellular');
  await app.press();
  expect(app.state()).toBe('NOT_EXISTS');
  choose('sure');
  expect(app.state()).toBe('PREPARING');
});

test.each([
  ['its hooks run', runHooks, 0],
  ['the host accepts it', bridge.enqueueItem, 1],
  ['its pictures are stored', assets.storeFiles, 1],
])('a download that is cancelled while %s leaves no records or files behind', async (_, step, accepted) => {
  // Each row holds one step open, cancels meanwhile, and then lets the step finish with its normal
  // behaviour. The number tells how often the host is asked to download: 0 if the hooks were still
  // running, otherwise 1.
  const run = step.getMockImplementation() as (...given: unknown[]) => Promise<never>;
  let goOn = () => {};
  step.mockImplementationOnce(async (...given: unknown[]) => {
    await new Promise<void>((resolve) => {
      goOn = resolve;
    });
    return run(...given);
  });
  const app = startApp();
  await app.press();
  await settled();
  // The second press opens the menu of the running download, which offers to cancel it.
  await app.press();
  choose('cancel');
  await settled();
  // The held step completes only after the cancellation, so a record or file that it adds now has
  // to be cleaned up as well.
  goOn();
  await settled();

  expect(bridge.enqueueItem).toHaveBeenCalledTimes(accepted);
  expect([records, stored, app.state()]).toEqual([[], {}, undefined]);
  expect(await localStorage.getItem('downloads', 'offline-content-button')).toEqual([]);
});

test('a failed removal keeps the download, unless the host has no record of it', async () => {
  const app = startApp();
  await download(app);
  bridge.deleteItem.mockRejectedValue(new Error('busy'));
  await app.press();
  choose('delete');
  await settled();
  // The host still has its record, so both the state and the one picture file must survive the
  // failed removal.
  expect([app.state(), Object.keys(stored).length]).toEqual(['COMPLETED', 1]);

  // The removal fails again, but with no record left on the host the download counts as gone.
  records = [];
  choose('delete');
  await settled();
  expect([app.state(), stored, await app.feed()]).toEqual([undefined, {}, []]);
  // The rejection above is permanent and would otherwise reach later tests.
  bridge.deleteItem.mockImplementation(forget);
});

test('a retry loads the pictures from their original addresses', async () => {
  const app = startApp();
  await app.press();
  await settled();
  app.report('ERROR');
  await app.press();
  choose('retry');
  await settled();
  // The first attempt stored the pictures locally, so the retry must go back to the web address
  // and store them again.
  expect(pictureOf(bridge.enqueueItem.mock.lastCall?.[0])).toContain(PICTURE);
  expect(assets.storeFiles).toHaveBeenCalledTimes(2);
});

test('a download that cannot be added to the stored list is cancelled and shown as failed', async () => {
  const app = startApp();
  // Only the first write fails; later ones reach the real storage again.
  vi.spyOn(host.LocalStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await app.press();
  await settled();
  expect([app.state(), records]).toEqual(['ERROR', []]);
});
