import { expect, test } from 'vitest';
import type { NavItemRecord } from '../../../core/types/configuration';
import { getEntryIndex, getSections } from './sections';

const MAIN = { isSecondaryLevel: false, show_left_image: true, show_buttons: true };
const SECOND = { ...MAIN, isSecondaryLevel: true };

/** "label home" opens the screen "home". */
const items = (...texts: readonly string[]): readonly NavItemRecord[] =>
  texts.map((text, position) => {
    const [type = '', target] = text.split(' ');
    return { id: text, type, position, data: { target } };
  });

const bar = items('tv_left_image', 'label home', 'label shows', 'tv_right_image', 'tv_right_button hearts');
const withLeftButton = items('tv_left_button search', 'label home');

test.each([
  ['at its label', bar, 'shows', MAIN, 'menu'],
  ['at its button', bar, 'hearts', MAIN, 'right'],
  ['in the menu for a screen without an item', bar, 'elsewhere', MAIN, 'menu'],
  ['at the buttons where a title stands in place of the menu', bar, 'home', SECOND, 'right'],
  ['on the left when nothing else is there', withLeftButton, 'home', SECOND, 'left'],
])('the focus enters the bar %s', (_, all, selected, level, entered) => {
  const sections = getSections(all, level);
  expect(sections[getEntryIndex(sections, selected)]?.name).toBe(entered);
});

test('a second level shows the sides that are wanted there', () => {
  const lengths = (options: object) =>
    getSections(bar, { ...SECOND, ...options }).map((section) => section.items.length);
  expect(lengths({})).toEqual([1, 0, 2]);
  expect(lengths({ show_left_image: false })).toEqual([0, 0, 2]);
  expect(lengths({ show_buttons: false })).toEqual([1, 0, 0]);
});
