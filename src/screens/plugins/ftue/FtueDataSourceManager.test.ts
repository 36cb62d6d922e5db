/*
 * Checks when the steps appear and where they start, using a new manager for each simulated start
 * of the app. Within a test the managers share the stored records, so a visit depends on the
 * visits before it. A visit makes the manager's calls in the order that the screen needs: prepare,
 * ask, then mark as seen.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { localStorage } from '../../../core/bridge/storage';
import { host } from '../../../host/host';
import { FtueDataSourceManager } from './FtueDataSourceManager';
import { PLUGIN_ID } from './ftueLogger';

/**
 * There is no river named 'gone', which stands for a missing screen below.
 */
const rivers = Object.fromEntries(['a', 'b', 'c', 'd', 'e'].map((id) => [id, { id }]));
/**
 * Without further settings the version and the expected session are both 1, and appearing does not
 * mark the sequence as seen.
 */
const THREE = { screen_selector_1: 'a', screen_selector_2: 'b', screen_selector_3: 'c' };

// Records outlive a manager, so a version or session number left over from one test would change
// the next.
beforeEach(async () => {
  for (const key of Object.keys(await localStorage.getAllItems(PLUGIN_ID)))
    await localStorage.removeItem(key, PLUGIN_ID);
});

/** Opens the guarded screen after a start of the app. Returns undefined if no steps are shown before it. */
async function visit(general: object) {
  // Not `getInstance`: a manager counts its session only once, so a shared one would never reach a
  // second session.
  const manager = new FtueDataSourceManager();
  await manager.prepareData({ ...general }, rivers, 'welcome');
  if (!(await manager.needsToPresentPlugin())) return undefined;
  manager.markFinishedIfNeeded();
  return manager;
}
const idOf = (step: { screenId: string } | null | undefined) => step?.screenId;

test('a sequence that shows once appears again only with a higher version', async () => {
  const once = { ...THREE, show_sequence: 'show_sequence_once' };
  expect(idOf((await visit({ ...once, flow_version: '2' }))?.getDataSource())).toBe('a');
  // The stored '2' and the number 2 are compared as numbers. The next visit has no version and
  // counts as 1, which is lower still.
  expect(await visit({ ...once, flow_version: 2 })).toBeUndefined();
  expect(await visit(once)).toBeUndefined();
  // As text '10' would sort before '2'; as numbers the difference is 8, so it is newer.
  expect(await visit({ ...once, flow_version: '10' })).toBeDefined();
});

test('an unfinished sequence continues where it was left, but a new version starts again', async () => {
  const untilCompleted = { ...THREE, show_sequence: 'show_sequence_once_until_completed' };
  const first = await visit(untilCompleted);
  // The moves go from a to b to c and back to b. Going back makes b unfinished again, so only a
  // remains stored as finished.
  first?.nextDataSource();
  first?.nextDataSource();
  first?.previousDataSource();

  const second = await visit(untilCompleted);
  expect(idOf(second?.getDataSource())).toBe('b');
  expect(idOf((await visit({ ...untilCompleted, flow_version: 2 }))?.getDataSource())).toBe('a');

  // Finishing stores version 1 as seen, so the same version no longer appears.
  second?.finishScreen();
  expect(await visit(untilCompleted)).toBeUndefined();
});

test('a sequence that shows every time always starts at the first step', async () => {
  const everyTime = { ...THREE, show_sequence: 'show_sequence_every_time' };
  const first = await visit(everyTime);
  // This move is stored, but finished steps are read back only for a sequence that shows until
  // completed.
  first?.nextDataSource();
  expect(idOf((await visit(everyTime))?.getDataSource())).toBe('a');
  first?.finishScreen();
  expect(idOf((await visit(everyTime))?.getDataSource())).toBe('a');
});

test('going back from the first step or on from the last step opens nothing', async () => {
  const manager = await visit(THREE);
  expect(manager?.previousDataSource()).toBeNull();
  expect([manager?.nextDataSource(), manager?.nextDataSource()].map(idOf)).toEqual(['b', 'c']);
  expect(manager?.isLastScreenIndex()).toBe(true);
  // A refused move must leave the current step in place.
  expect(manager?.nextDataSource()).toBeNull();
  expect(idOf(manager?.getDataSource())).toBe('c');
});

test('the steps appear from the configured session on', async () => {
  const later = { ...THREE, session_number: '2' };
  expect(await visit(later)).toBeUndefined();
  // Session 2 meets the expected number and session 3 exceeds it, so both show the steps.
  expect(await visit(later)).toBeDefined();
  expect(await visit(later)).toBeDefined();
});

test('steps are read from their configuration keys, without steps whose screen is missing', async () => {
  // Step 4 names its screen under the flow blocker key, and step 5 puts its number in the middle
  // of the blocker key. Both forms have to be understood.
  const manager = await visit({
    screen_selector_1: 'gone',
    screen_selector_2: 'b',
    screen_flow_blocker_2: 'true',
    screen_selector_3: 'c',
    screen_flow_blocker_4: 'd',
    screen_selector_5: 'e',
    screen_5_flow_blocker: true,
  });
  const steps = [manager?.getDataSource()];
  while (!manager?.isLastScreenIndex()) steps.push(manager?.nextDataSource());
  expect(steps.map((step) => [step?.screenId, step?.flowBlocker])).toEqual([
    ['b', true],
    ['c', false],
    ['d', false],
    ['e', true],
  ]);
});

test('stored records that cannot be read are ignored, and a sequence without steps is an error', async () => {
  // The failed reads yield undefined, so no version counts as seen and the session number starts
  // at 1.
  const getItem = vi.spyOn(host.LocalStorage, 'getItem').mockRejectedValue(new Error('locked'));
  expect(idOf((await visit({ ...THREE, show_sequence: 'show_sequence_once' }))?.getDataSource())).toBe('a');
  // Reading works again from here, so the next rejection comes from the empty sequence alone.
  getItem.mockRestore();
  await expect(visit({ screen_selector_1: 'gone' })).rejects.toThrow('At least one screen must be defined');
});
