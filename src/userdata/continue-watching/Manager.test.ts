/*
 * Tests the manager through its public methods and compares its list in memory with the one in
 * storage. Each test starts with a new manager and a stored list that holds only 'old'; a further
 * manager plays another browser tab. Saving resolves before the write is done, so most checks of
 * the storage poll. Spies make the storage fail or answer in place of the server.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { localStorage } from '../../core/bridge/storage';
import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import { type HttpAnswer, http } from '../../core/utils/http';
import { initializeConfig } from './configuration';
import { Manager } from './Manager';
// the manager loads this module when it needs it: on a busy machine that takes longer than the tests wait
import './serverSync';

const NAME = 'continue-watching';

/**
 * Runs on through all tests and is never reset, so a later call to `watched` gives a newer entry
 * and the expected order by date is certain.
 */
let time = 0;

/** Returns an entry that was watched one second later than the entry from the previous call. */
function watched(id: string): PipesEntry {
  time += 1000;
  const resumeLastUpdate = new Date(time).toISOString();
  return { id, extensions: { resumeTime: 40, progress: 0.4, resumeLastUpdate } };
}

const idsOf = (items: readonly PipesEntry[]) => items.map(({ id }) => id);
/**
 * Reads the storage directly, because the manager's own list may be ahead of what has been
 * written.
 */
const storedIds = async () => idsOf((await localStorage.getItem(NAME, NAME)) as PipesEntry[]);

let manager: Manager;

// Storing 'old' also overwrites the list that the previous test left behind.
beforeEach(async () => {
  createVettoStore();
  await localStorage.setItem(NAME, [watched('old')], NAME);
  manager = new Manager();
  manager.setConfiguration(initializeConfig({}), 'en');
});

// Without this, a storage method that a test made to fail would still fail in the next test.
afterEach(() => vi.restoreAllMocks());

test('the list keeps the five newest entries, without duplicates', async () => {
  await manager.getInitialState();
  // The second 'a' replaces the first and moves to the front: a, c, b, old. 'd' makes it five
  // entries, and 'e' pushes out 'old'.
  for (const id of ['a', 'b', 'c', 'a', 'd', 'e']) await manager.setItem(watched(id));
  expect(idsOf(await manager.getInitialState())).toEqual(['e', 'd', 'a', 'c', 'b']);
});

test('a stored list longer than the maximum is not cut, and a new entry replaces only the oldest one', async () => {
  // 'h' is created first and is the oldest, so the reversed list runs from 'a', the newest, to
  // 'h'.
  const known = Array.from('hgfedcba', (id) => ({ ...watched(id), title: id })).reverse();
  await localStorage.setItem(NAME, known, NAME);
  await manager.getInitialState();
  expect(await storedIds()).toEqual([...'abcdefgh']);

  await manager.setItem({ ...watched('c'), title: 'c' });
  // 'c' was known, so the list still had eight entries. 'new' would be the ninth, and the limit is
  // the larger of five and eight, so 'h' drops out.
  await manager.setItem(watched('new'));
  await expect.poll(storedIds).toEqual(['new', ...'cabdefg']);

  const { data } = await manager.getLocalDataSource();
  expect(
    idsOf((data as PipesFeed).entry ?? []),
    'the feed has five entries, without the one that has no title',
  ).toEqual([...'cabde']);
});

test('after a failed load, the next save adds to the stored list instead of replacing it', async () => {
  vi.spyOn(localStorage, 'getItem').mockRejectedValue(new Error('locked'));
  expect(await manager.getInitialState()).toEqual([]);
  vi.restoreAllMocks();

  // The save reads the stored list again and applies its change to that, not to the empty list in
  // memory.
  await manager.setItem(watched('new'));
  await expect.poll(storedIds).toEqual(['new', 'old']);
});

test('two tabs keep the films that were begun in the other tab, and forget those that were finished there', async () => {
  const tabs = [manager, new Manager()] as const;
  for (const tab of tabs) await tab.getInitialState();
  await tabs[0].setItem(watched('a'));
  await tabs[1].setItem(watched('b'));
  await expect.poll(storedIds).toEqual(['b', 'a', 'old']);

  await tabs[1].removeItem(watched('a'));
  // The first tab may still have 'a' in memory, but its save starts from the stored list, where
  // 'a' is gone. Its own 'a' was stored before and is not applied a second time.
  await tabs[0].setItem(watched('c'));
  await expect.poll(storedIds).toEqual(['c', 'b', 'old']);
});

test('while the storage is full, changes stay in memory, and the next save that works stores them', async () => {
  await manager.getInitialState();
  const setItem = vi.spyOn(localStorage, 'setItem').mockRejectedValue(new Error('full'));
  await manager.setItem(watched('a'));
  await manager.removeItem(watched('old'));
  await manager.setItem(watched('b'));
  // Waits until all three writes have been tried, so that none of them can succeed once the spy is
  // removed.
  await expect.poll(() => setItem.mock.calls.length).toBe(3);
  expect(idsOf(await manager.getInitialState())).toEqual(['b', 'a']);
  vi.restoreAllMocks();

  await new Manager().setItem(watched('from another tab'));
  // The three changes that failed are applied again, in order, to the list that now holds the
  // other tab's entry: 'a' is added, 'old' removed, 'b' added, and then 'c'.
  await manager.setItem(watched('c'));
  await expect.poll(storedIds).toEqual(['c', 'from another tab', 'b', 'a']);
});

test('a failed reload keeps the list in memory', async () => {
  await manager.getInitialState();
  // The read fails before the manager assigns a new list, so the old one remains.
  vi.spyOn(localStorage, 'getItem').mockRejectedValue(new Error('locked'));
  expect(idsOf(await manager.getInitialState())).toEqual(['old']);
});

test('with server sync, a failed post and a slow load do not undo changes made during the load', async () => {
  const config = { enable_server_sync: true, synced_feed: { source: 'https://sync.example/feed' } };
  manager.setConfiguration(initializeConfig(config), 'en');
  // Loads only from the device, so the request further down is the first one for the list.
  await manager.getInitialState(false);

  let answer = (_: HttpAnswer) => {};
  // Keeps the request open until the test calls `answer`, which leaves time for changes during the
  // load.
  vi.spyOn(http, 'get').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const theirs = watched('theirs');
  const load = manager.getInitialState();
  await vi.waitFor(() => expect(http.get).toHaveBeenCalled());
  await manager.setItem(watched('new'));
  await manager.removeItem(watched('old'));
  // The server still sends 'old', even with a newer date. The removal is applied again after the
  // merge, so 'old' stays away, and the null is skipped.
  answer({ status: 200, data: { entry: [null, theirs, watched('old')] } });

  expect(idsOf(await load)).toEqual(['new', 'theirs']);
  // Needs no polling, because the load waits for the merged list to be written.
  expect(await storedIds()).toEqual(['new', 'theirs']);
});

test("server sync that is switched on after the start, or gets another address, loads the server's list", async () => {
  const get = vi.spyOn(http, 'get').mockResolvedValue({ status: 200, data: { entry: [watched('theirs')] } });
  const configure = (config: object) => manager.setConfiguration(initializeConfig(config), 'en');
  const synced = (source: string) => ({ enable_server_sync: true, synced_feed: { source } });
  configure({ synced_feed: { source: 'https://sync.example/a' } });
  await manager.getInitialState();
  expect(get).not.toHaveBeenCalled();

  for (const [index, name] of ['a', 'b'].entries()) {
    const source = `https://sync.example/${name}`;
    configure(synced(source));
    // The same address a second time must not start another load, hence two requests for four
    // calls.
    configure(synced(source));
    await expect.poll(() => get.mock.calls.map(([url]) => url)[index]).toBe(source);
  }
  await expect.poll(storedIds).toEqual(['theirs', 'old']);
  expect(get).toHaveBeenCalledTimes(2);
});

// The text 'false' has to become a real false, because the manager converts the setting with
// `Boolean`, which would take any non-empty text as true.
test.each([
  ['false', false],
  ['true', 'true'],
  [undefined, false],
])('the setting "enable_server_sync" with the value %j is read as %j', (enable_server_sync, expected) => {
  const given = enable_server_sync === undefined ? {} : { enable_server_sync };
  expect(initializeConfig(given).enable_server_sync).toBe(expected);
});
