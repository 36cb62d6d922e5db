/*
 * Checks the cell helpers against tables of inputs and results, mainly for missing, malformed and
 * borderline values.
 */
import { expect, test } from 'vitest';
import {
  getAspectRatio,
  getCellWidth,
  getDurationInMinutes,
  getHeight,
  getLabel,
  getLockBadge,
  textTransform,
  updatePluginConfigurationIfNeeded,
} from './cellUtils';

// Without a value the first part of the key is the label, so "author.name" gives "author". A null
// key gives no path at all, and so an empty label.
test.each([
  ['title', null, { title: 'Whale Song' }, 'Whale Song'],
  ['title', null, {}, 'title'],
  ['author.name', null, {}, 'author'],
  ['other', 'extensions.genre', { extensions: { genre: 'Music' } }, 'Music'],
  ['other', 'Watch now', {}, 'Watch now'],
  [null, null, {}, ''],
])('the data key %s with the custom key %s reads %j as "%s"', (dataKey, customKey, entry, label) => {
  expect(getLabel(dataKey, customKey)(entry)).toBe(label);
});

test.each([
  ['capitalize', 'the sleepy star', 'The Sleepy Star'],
  ['uppercase', 'star', 'STAR'],
  ['uppercase', 42, 42],
  [null, 'star', 'star'],
])('the text transform %s changes %s into %s', (transform, text, expected) => {
  expect(textTransform(transform, text)).toBe(expected);
});

// "wide" and {} give NaN and "16x0" gives Infinity, so all three fall back to 16 / 9.
test.each([
  ['4:3', undefined, 4 / 3],
  ['16X9', undefined, 16 / 9],
  ['other', '16x10', 1.6],
  ['other', null, 16 / 9],
  ['wide', undefined, 16 / 9],
  ['16x0', undefined, 16 / 9],
  [1.5, undefined, 1.5],
  ['other', 2, 2],
  [{}, undefined, 16 / 9],
])('the ratio %j with the custom ratio %j is read as %s', (ratio, custom, expected) => {
  expect(getAspectRatio(ratio, custom)).toBeCloseTo(expected);
});

// 3725 seconds are 62 whole minutes, so 1 hour, 2 minutes and 5 seconds. Hours are not turned into
// days: 216,000 seconds stay 60 hours.
test.each([
  [undefined, '00:00'],
  [null, '00:00'],
  [59.9, '00:59'],
  ['125', '02:05'],
  [3725, '01:02:05'],
  [216_000, '60:00:00'],
])('a duration of %s seconds is shown as %s', (seconds, text) => {
  expect(getDurationInMinutes(seconds)).toBe(text);
});

test('a cell without a configured size gets the default width and height', () => {
  expect(getCellWidth({ horizontal_list_cell_width: '300' })).toBe(300);
  expect(getCellWidth({})).toBe(1920);
  // A null width counts as 0, and 0 / 1.5 is 0, which selects the default height.
  expect(getHeight(null, 1.5)).toBe(216);
});

// The old key stays beside the new one. A new key that is present keeps its value, even an empty
// one.
test.each([
  [{ a: 1 }, { a: 1, b: 1 }],
  [
    { a: 1, b: '' },
    { a: 1, b: '' },
  ],
  [{ c: 3 }, { c: 3 }],
])('a value under a renamed key is copied to the new key if that is missing: %j', (styles, expected) => {
  const manifest = { styles: { fields: [], updated_keys: { a: 'b' } } };
  expect(updatePluginConfigurationIfNeeded(manifest)({ styles, data: null })).toEqual({
    styles: expected,
    data: null,
  });
});

// Values are compared as text, so "true" unlocks as well. 0 is a value and means locked; only a
// missing value gives no badge.
test.each([
  [true, 'unlocked_badge'],
  ['true', 'unlocked_badge'],
  [false, 'locked_badge'],
  [0, 'locked_badge'],
  [undefined, undefined],
])('an entry whose extensions.free is %s gets the badge %s', (free, badge) => {
  const entry = { extensions: { free } };
  expect(getLockBadge((key) => key)(entry, 'extensions.free')).toBe(badge);
});
