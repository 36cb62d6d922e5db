/*
 * Checks how the top bar is split into left, menu and right parts, and which part takes the focus
 * first. Both tests build items from short texts and pass them through `getSections`. The first
 * then looks at the name of the part at the entry index, the second at the number of items in each
 * part.
 */
import { expect, test } from 'vitest';
import type { NavItemRecord } from '../../../core/types/configuration';
import { getEntryIndex, getSections } from './sections';

const MAIN = { isSecondaryLevel: false, show_left_image: true, show_buttons: true };
const SECOND = { ...MAIN, isSecondaryLevel: true };

/** Makes menu items from texts: "label home" is an item of type "label" that opens the screen "home". */
const items = (...texts: readonly string[]): readonly NavItemRecord[] =>
  texts.map((text, position) => {
    // A text of one word, such as "tv_left_image", leaves `target` undefined, so the item matches
    // no named screen.
    const [type = '', target] = text.split(' ');
    return { id: text, type, position, data: { target } };
  });

const bar = items('tv_left_image', 'label home', 'label shows', 'tv_right_image', 'tv_right_button hearts');
const withLeftButton = items('tv_left_button search', 'label home');

test.each([
  ['at the label of the current screen', bar, 'shows', MAIN, 'menu'],
  ['at the button of the current screen', bar, 'hearts', MAIN, 'right'],
  ['in the menu for a screen without an item', bar, 'elsewhere', MAIN, 'menu'],
  ['at the buttons if a title replaces the menu', bar, 'home', SECOND, 'right'],
  ['on the left if the other parts are empty', withLeftButton, 'home', SECOND, 'left'],
])('the focus enters the bar %s', (_, all, selected, level, entered) => {
  const sections = getSections(all, level);
  expect(sections[getEntryIndex(sections, selected)]?.name).toBe(entered);
});

test('on a secondary level, settings can hide the pictures on the left and the buttons on the right', () => {
  const lengths = (options: object) =>
    getSections(bar, { ...SECOND, ...options }).map((section) => section.items.length);
  // One picture on the left, no menu because the title replaces it, and a picture plus a button on
  // the right.
  expect(lengths({})).toEqual([1, 0, 2]);
  expect(lengths({ show_left_image: false })).toEqual([0, 0, 2]);
  expect(lengths({ show_buttons: false })).toEqual([1, 0, 0]);
});
