/*
 * Checks that a stored list keeps only plain objects when read, copies a damaged value to a second
 * key, and afterwards accepts new writes, duplicates included.
 */
import { expect, test } from 'vitest';
import { StoredList } from './StoredList';
import { localStorage } from './storage';

const FILM = { id: 'film' };

test.each([
  { stored: undefined, entries: [] },
  { stored: [FILM], entries: [FILM] },
  { stored: {}, entries: [], isKept: true },
  { stored: 7, entries: [], isKept: true },
  { stored: '[{"id":"fi', entries: [], isKept: true },
  { stored: [null, FILM, 'film', [FILM]], entries: [FILM], isKept: true },
])('the stored value $stored is read as $entries', async ({ stored, entries, isKept = false }) => {
  // Gives each case its own namespace, so no case finds the list or the unreadable copy of
  // another. `JSON.stringify(undefined)` is undefined, hence 'none'.
  const namespace = JSON.stringify(stored) ?? 'none';
  if (stored !== undefined) await localStorage.setItem('films', stored, namespace);

  const list = new StoredList('films', namespace);
  expect(await list.read()).toEqual(entries);
  await list.write([FILM, FILM]);
  expect(await list.read()).toEqual([FILM, FILM]);
  expect(await localStorage.getItem('films.unreadable', namespace)).toEqual(isKept ? stored : undefined);
});
