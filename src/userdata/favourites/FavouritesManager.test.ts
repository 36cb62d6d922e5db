/*
 * Tests the favourites manager through its public methods and the stored list, with HTTP calls
 * replaced where a server takes part. Before each test the list is emptied and a fresh manager is
 * configured and initialised; a second manager over the same storage stands for a restart. The
 * tests go from notifications and quick presses, through loading the server's list, to sending
 * changes to the server. Some work continues after a call has returned, so several expectations
 * poll.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { getAllFavorites, setAllFavorites } from '../../core/bridge/localFavourites';
import { localStorage, sessionStorage } from '../../core/bridge/storage';
import { type HttpAnswer, http } from '../../core/utils/http';
import { host } from '../../host/host';
import { FavouritesManager } from './FavouritesManager';
import type { FavouritesConfiguration } from './manifest';
import { reportMissed } from './reportChanges';
// the manager loads these two modules when it needs them: on a busy machine that takes longer than the tests
// wait
import '../sync/readSyncedFeed';
import './sendFavouriteEvent';

const TEXTS = { default_label: 'Add', active_label: 'Remove' };
const FILM = { id: 'film', title: 'A film' };

afterEach(() => vi.restoreAllMocks());

let manager: FavouritesManager;
/**
 * Reads the variable at each call, so after a simulated restart it configures the new manager.
 */
const configure = (config: Partial<FavouritesConfiguration>) =>
  manager.configure(config as FavouritesConfiguration, TEXTS);

beforeEach(async () => {
  createVettoStore();
  // Emptied before the manager is initialised, so that no favourites of the previous test are
  // loaded.
  await setAllFavorites([]);
  manager = new FavouritesManager();
  configure({ mobile_flavour_1_active_asset: 'one', mobile_flavour_2_active_asset: 'two' });
  await manager.initializeState();
});

test("toggling a favourite notifies the lists, then the entry's buttons, then the caller", async () => {
  // The listeners and the caller write to one shared list, which makes their order comparable.
  const told: unknown[] = [];
  manager.addDataSourceListener(({ entryState }) => told.push(['list', entryState.state]));
  manager.addListener('film', ({ state }) => told.push(['button', state]));
  // Listens for an id that is not pressed; a call would add 'never' and break the comparison
  // below.
  manager.addListener('other', () => told.push('never'));
  const updateState = ({ state }: { state?: unknown }) => told.push(['caller', state]);

  await manager.invokeAction(FILM, { updateState });
  expect(manager.getEntryState(FILM)).toEqual({ state: 1, label: 'Remove', asset: ['one', 'two'] });
  // Pressed without a caller, so the second round adds two records instead of three.
  await manager.invokeAction(FILM);
  expect(told).toEqual([
    ['list', 1],
    ['button', 1],
    ['caller', 1],
    ['list', 0],
    ['button', 0],
  ]);
});

test('a toggled favourite also notifies the buttons of favourites that another tab has just stored', async () => {
  const told: unknown[] = [];
  manager.addListener('other', ({ state }) => told.push(state));
  // Writes past the manager, as another tab would. The press on the film then makes the manager
  // notice the new entry, so the listener for 'other' hears 1 although nobody pressed that button.
  await setAllFavorites([{ id: 'other' }]);
  await manager.invokeAction(FILM);
  expect(told).toEqual([1]);
});

test.each([1, 2, 3])(
  'after %i quick presses, the heart matches the stored list, even if the storage is slow',
  async (presses) => {
    // Kept before the spy replaces it, so that the slowed version can still store the value.
    const { setItem } = host.LocalStorage;
    vi.spyOn(host.LocalStorage, 'setItem').mockImplementation(async (...item) => {
      // Long enough for the presses to overlap. If they did not wait for one another, several
      // would start from the same old list.
      await new Promise((resolve) => setTimeout(resolve, 20));
      return setItem(...item);
    });
    const states: unknown[] = [];
    manager.addListener('film', ({ state }) => states.push(state));
    await Promise.all(Array.from({ length: presses }, () => manager.invokeAction(FILM)));

    // Two presses expect [1, 0], three expect [1, 0, 1].
    expect(states).toEqual([1, 0, 1].slice(0, presses));
    // An odd number of presses leaves the film stored, an even number leaves the list empty.
    expect(await getAllFavorites()).toEqual(presses % 2 ? [FILM] : []);
    expect(await manager.getState()).toEqual(await getAllFavorites());
  },
);

test('a slow sync service delays the start only briefly, and its late response does not undo newer changes', async () => {
  const [kept, theirs] = [{ id: 'kept' }, { id: 'theirs' }];
  await setAllFavorites([kept]);
  // Replaced at once by the promise's resolve function, so the test decides when the server
  // responds.
  let answer = (_: HttpAnswer) => {};
  vi.spyOn(http, 'get').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  configure({ enable_server_sync: true, synced_feed: { source: 'https://sync.example/feed' } });

  const began = Date.now();
  await manager.initializeState();
  // The request is still open here, so initializeState must have stopped waiting for it.
  expect(Date.now() - began).toBeLessThan(2000);
  expect(await manager.getState()).toEqual([kept]);

  await manager.invokeAction(FILM);
  // This one was already a favourite, so the press removes it.
  await manager.invokeAction(kept);
  const told: unknown[] = [];
  manager.addListener('theirs', ({ state }) => told.push(state));
  // The response still lists the removed favourite, lacks the film and holds a null. Merged with
  // the newer changes, it yields the new entry followed by the film.
  answer({ status: 200, data: { entry: [null, kept, theirs] } });
  await expect.poll(getAllFavorites).toEqual([theirs, FILM]);
  expect(await manager.getState()).toEqual([theirs, FILM]);
  expect(told).toEqual([1]);
});

test('synced favourites need a signed-in user, are loaded without duplicates, and stay after a failed load', async () => {
  // The test moves the clock itself, so the wait before loading takes no real time.
  vi.useFakeTimers();
  const get = vi.spyOn(http, 'get').mockResolvedValue({ status: 200, data: { entry: [FILM, FILM] } });
  configure({
    enable_server_sync: true,
    user_identifier_storage_key: 'user.id',
    synced_feed: { source: 'https://sync.example/feed' },
  });
  // The settings name a key for the user's id, but nothing is stored under it yet.
  expect(manager.isActionAvailable()).toBe(false);

  // Three ids in quick succession lead to one request, not three.
  for (const id of ['a', 'b', 'c']) await localStorage.setItem('id', id, 'user');
  expect(manager.isActionAvailable()).toBe(true);
  await vi.advanceTimersByTimeAsync(300);
  expect(get).toHaveBeenCalledTimes(1);
  expect(await manager.getState()).toEqual([FILM]);

  // A failed load must leave the list alone rather than empty it.
  get.mockRejectedValue(new Error('Network Error'));
  await manager.initializeState();
  expect(await manager.getState()).toEqual([FILM]);
  // Restoring the mocks in afterEach does not bring back the real clock.
  vi.useRealTimers();
});

test("server sync that is switched on after the start, or gets another address, loads the server's list", async () => {
  const get = vi.spyOn(http, 'get').mockResolvedValue({ status: 200, data: { entry: [FILM] } });
  for (const [index, source] of ['https://sync.example/a', 'https://sync.example/b'].entries()) {
    configure({ enable_server_sync: true, synced_feed: { source } });
    // The same settings again must not cause another request: two addresses give two calls in all.
    configure({ enable_server_sync: true, synced_feed: { source } });
    // Waits for the request before the next address is configured.
    await expect.poll(() => get.mock.calls.map(([url]) => url)[index]).toBe(source);
  }
  await expect.poll(manager.getState).toEqual([FILM]);
  expect(get).toHaveBeenCalledTimes(2);
});

const SYNCED = {
  enable_server_sync: true,
  remote_favourites_endpoint: 'https://sync.example/events',
  user_token_storage_key: 'user.token',
  synced_feed: { source: 'https://sync.example/feed' },
};

/** Starts a server with an empty feed. Returns a function that lists the events the server has received. */
async function startServer(answer: () => Promise<HttpAnswer>) {
  for (const key of ['bundleIdentifier', 'version_name'])
    await sessionStorage.setItem(key, '1', 'tessaline.v2');
  await localStorage.setItem('token', 'secret', 'user');
  vi.spyOn(http, 'get').mockResolvedValue({ status: 200, data: { entry: [] } });
  const post = vi.spyOn(http, 'post').mockImplementation(answer);
  // Takes the last part but one of the event's dotted type: 'x.added.y' gives 'added'.
  return () => post.mock.calls.map(([, event]) => (event as { type: string }).type.split('.').at(-2));
}

test('a favourite that could not reach the server survives a restart, and is sent again until the server has received it', async () => {
  const lost = Object.assign(new Error('Network Error'), { config: {} });
  let answer = (): Promise<HttpAnswer> => Promise.reject(lost);
  // Wrapped in a function, so that assigning answer later changes how the server reacts.
  const heard = await startServer(() => answer());
  configure(SYNCED);
  await manager.invokeAction(FILM);
  await expect.poll(heard).toEqual(['added']);

  // The first restart fails to send again, so the film stays although the server's feed is empty.
  // Then the server begins to accept events: the second restart delivers the third 'added', and
  // the list follows the empty feed.
  for (let start = 0; start < 2; start++) {
    manager = new FavouritesManager();
    configure(SYNCED);
    await manager.initializeState();
    expect(await manager.getState()).toEqual(start === 0 ? [FILM] : []);
    answer = async () => ({ status: 200, data: null });
  }
  expect(heard()).toEqual(['added', 'added', 'added']);
  // Nothing is waiting any more, so a further start sends nothing.
  await manager.initializeState();
  expect(heard()).toHaveLength(3);
});

test('a tab that does not know a favourite of another tab reports it to the server as added', async () => {
  const heard = await startServer(() => Promise.reject(Object.assign(new Error('lost'), { config: {} })));
  configure(SYNCED);
  await manager.invokeAction(FILM);
  await expect.poll(heard).toEqual(['added']);
  // The empty list plays a tab that does not know the film; the unsent change is still reported as
  // added, not as removed.
  await reportMissed(SYNCED as FavouritesConfiguration, () => []);
  expect(heard()).toEqual(['added', 'added']);
});

test("a favourite added while the user's token is missing survives a restart, and is sent once there is a token", async () => {
  const heard = await startServer(async () => ({ status: 200, data: null }));
  // Removes the token that startServer has just stored.
  await localStorage.removeItem('token', 'user');
  configure(SYNCED);
  await manager.invokeAction(FILM);

  manager = new FavouritesManager();
  configure(SYNCED);
  await manager.initializeState();
  expect(await manager.getState()).toEqual([FILM]);
  // The change was kept but not sent, since there is still no token.
  expect(heard()).toEqual([]);

  await localStorage.setItem('token', 'secret', 'user');
  await manager.initializeState();
  expect(heard()).toEqual(['added']);
});

test('a favourite added before the published configuration arrives is sent later, and quick changes are sent in order', async () => {
  const heard = await startServer(async () => ({ status: 200, data: null }));
  // The settings from beforeEach contain no server sync, so the press sends nothing yet.
  await manager.invokeAction(FILM);
  expect(heard()).toEqual([]);

  configure(SYNCED);
  await expect.poll(heard).toEqual(['added']);
  await Promise.all([1, 2, 3].map(() => manager.invokeAction({ id: 'other' })));
  // The first event is the film's; the other three are the quick presses, in the order in which
  // they were made.
  await expect.poll(heard).toEqual(['added', 'added', 'removed', 'added']);
});
