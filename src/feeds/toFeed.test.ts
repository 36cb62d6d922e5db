/*
 * Runs `toFeed` on a table of raw answers, each paired with the feed expected from it: single
 * records become lists, items that are no records disappear, and fields of unexpected types are
 * dropped.
 */
import { expect, test } from 'vitest';
import { toFeed } from './toFeed';

/**
 * Already in the final form, so it serves both as input and as expected result.
 */
const group = { type: 'image', media_item: [{ src: 'a.png' }] };

test.each([
  [{ title: 'No lists' }, { title: 'No lists' }],
  [{ entry: null }, { entry: [] }],
  [{ entry: [null, { id: 1 }, 'text'] }, { entry: [{ id: 1 }] }],
  [{ entry: { id: 1, media_group: group } }, { entry: [{ id: 1, media_group: [group] }] }],
  [{ entry: [{ media_group: [null, group] }] }, { entry: [{ media_group: [group] }] }],
  [{ media_group: { type: 'image', media_item: { src: 'a.png' } } }, { media_group: [group] }],
  [{ title: null, entry: [{ title: {}, summary: 5 }] }, { entry: [{ summary: '5' }] }],
  [
    { type: 5, entry: [{ type: 'button', content: { src: 'a.mp4', type: 5 }, extensions: [] }] },
    { entry: [{ type: 'button', content: { src: 'a.mp4' } }] },
  ],
  [
    { media_group: [{ type: 'image', media_item: [null] }] },
    { media_group: [{ type: 'image', media_item: [] }] },
  ],
])('the response %j is read as the feed %j', (answer, feed) => {
  // `toEqual` ignores properties that are undefined, so a dropped field may be missing or
  // undefined.
  expect(toFeed(answer)).toEqual(feed);
});
