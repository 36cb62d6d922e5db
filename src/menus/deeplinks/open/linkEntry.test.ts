/*
 * Checks how a link's parameters pick an entry from a list or become an entry themselves, and
 * which values `formatEntry` refuses with an error.
 */
import { expect, test } from 'vitest';
import type { PipesEntry } from '../../../core/types/feed';
import { formatEntry, getEntry, withInitialPlayerState } from './linkEntry';

const entries = [{ id: 12 }, { id: 'b' }, { id: 'c' }] as unknown as readonly PipesEntry[];

// Positions count from 1: '-3' gives index -4, which is raised to 0, while 'first' gives NaN,
// which finds nothing.
test.each([
  [{ id: '12' }, 12],
  [{ id: 'nobody', position: '1' }, undefined],
  [{ position: '2' }, 'b'],
  [{ position: '0' }, 12],
  [{ position: '-3' }, 12],
  [{ position: '4' }, undefined],
  [{ position: 'first' }, undefined],
  [{}, 12],
])('the link parameters %j find the entry %s', (query, id) => {
  expect(getEntry(entries, query as never)?.id).toBe(id);
});

test("a link's parameters become the fields of an entry", () => {
  const query = { type: 'video', id: 'film', state: 'INLINE', index: '3', screen_id: 'x' };
  expect(withInitialPlayerState(query, formatEntry(query))).toEqual({
    id: 'film',
    type: { value: 'video' },
    extensions: { id: 'film', initial_player_state: 'inline' },
  });
});

// The tab in '.\t.' is dropped before the check, which leaves '..'. In 'a%2fb%' only `%2f` is
// decoded, because decoding the whole text would throw at the last `%`.
test.each([
  [{ id: 'film' }, true],
  [{ id: 'Ein Film (2)... 100%' }, true],
  [{ id: '../../services/echo?x=' }, false],
  [{ id: 'film?x=' }, false],
  [{ id: '..' }, false],
  [{ id: '.%2E' }, false],
  [{ id: '.\t.' }, false],
  [{ id: 'a%2fb%' }, false],
  [{ title: 'Who is it? And/or why...' }, true],
  [{ slug: 'a/../../b' }, false],
])('the link parameter %j is safe inside an address: %s', (query, stays) => {
  const format = () => formatEntry(query as never);
  if (stays) expect(format()).toMatchObject(query);
  else expect(format).toThrow('another address');
});
