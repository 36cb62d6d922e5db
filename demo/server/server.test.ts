/*
 * Checks the calculating parts of the demo server: the pages of a feed, byte ranges and the live
 * playlist. The functions are called directly, so no server has to run.
 */
import { expect, test } from 'vitest';
import { feedAt } from './feeds';
import { livePlaylist } from './live';
import { wantedRange } from './sendFile';

test('the pages of a feed together contain each entry exactly once', () => {
  const ids: unknown[] = [];
  let next: string | undefined = '{origin}/feeds/latest?page=1';
  while (next) {
    const feed = feedAt('latest', new URLSearchParams(next.split('?')[1]));
    ids.push(...(feed?.entry ?? []).map(({ id }) => id));
    next = feed?.next;
  }
  // The set alone would hide an entry that two pages share, so the length is checked too.
  expect(new Set(ids).size).toBe(50);
  expect(ids).toHaveLength(50);
});

test.each([
  [undefined, undefined],
  ['bytes=0-', { start: 0, end: 99 }],
  ['bytes=10-19', { start: 10, end: 19 }],
  ['bytes=90-500', { start: 90, end: 99 }],
  ['bytes=-10', { start: 90, end: 99 }],
  ['bytes=100-', 'none'],
])('for a file of 100 bytes, the range header %j means %j', (header, range) => {
  expect(wantedRange(header, 100)).toEqual(range);
});

test('the playlist of a live stream marks a break where its pieces start again', () => {
  const numbersAt = (first: number) => {
    const playlist = livePlaylist(['a', 'b', 'c', 'd'], first);
    return Number(playlist.match(/DISCONTINUITY-SEQUENCE:(\d+)/)?.[1]);
  };
  // The pattern takes one-letter pieces and lines that end in DISCONTINUITY, so the head file and
  // the sequence tag stay out. The playlist holds the numbers 3 to 8; 4 and 8 are multiples of the
  // four pieces, so a break precedes them.
  expect(livePlaylist(['a', 'b', 'c', 'd'], 3).match(/live\/.$|DISCONTINUITY$/gm)).toEqual([
    'live/d',
    'DISCONTINUITY',
    'live/a',
    'live/b',
    'live/c',
    'live/d',
    'DISCONTINUITY',
    'live/a',
  ]);
  // a break is counted only after it has left the playlist
  expect([3, 4, 5].map(numbersAt)).toEqual([1, 1, 2]);
});
