/*
 * Tests how a group repeats its children and deals the feed's entries among them. `deal` runs both
 * steps in turn, first the repetition and then the slicing, and prints the result as text, so one
 * expected string covers the order, the number and the share of the children.
 */
import { range } from 'es-toolkit';
import { expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import type { Section } from '../../core/types/configuration';
import emptyGroup from '../empty-group';
import grid from '../grid';
import groupInfo from '../group-info';
import horizontalList from '../horizontal-list';
import { getFeedSlices, getPagingIndex } from './feedSlices';
import { generateRepeatableUIComponents, getBaseComponents } from './repeat';

// The store itself is not kept. It is created so that `traitsOf`, which receives nothing but a
// child, can find the roles of these plugins.
createVettoStore({ initialState: { plugins: [emptyGroup, grid, groupInfo, horizontalList] } });

const child = (id: string, component_type: string, item_limit?: unknown) => ({
  id,
  component_type,
  rules: { item_limit },
});
const empty = child('empty', 'empty_group_component');
const info = child('info', 'group-info-lm');
/**
 * The limit of B is text on purpose: limits are converted to numbers before they are added up.
 */
const children = [
  empty,
  info,
  child('A', 'horizontal_list_lm', 4),
  child('B', 'horizontal_list_lm', '6'),
  child('C', 'grid-lm', 10),
];
const groupOf = (ui_components: readonly ReturnType<typeof child>[], rules: Section = {}) => ({
  id: 'group',
  component_type: 'group-lm',
  ui_components,
  rules,
});

/** Lists the children with their first and last entries, such as "A 1-4, B 5-10". */
function deal(entriesCount: number, rules?: Section, ui_components = children) {
  const shown = generateRepeatableUIComponents(groupOf(ui_components, rules), entriesCount);
  const slices = getFeedSlices(shown, { data: { entry: range(1, entriesCount + 1).map((id) => ({ id })) } });
  return shown
    .map(({ id }, index) => {
      const entries = slices[index]?.data?.entry;
      // A child without entries prints as its id and a bare dash.
      return `${id} ${entries?.[0]?.id ?? ''}-${entries?.at(-1)?.id ?? ''}`;
    })
    .join(', ');
}

const LAST_TWO = { repeat_pattern_type: 'last', repeat_num_of_components: 2 };

// In the second case the base holds 4 + 6 + 10 = 20 entries, so 30 remain. B and C hold 16
// together, and 30 / 16 rounds up to 2 repetitions; the last C gets the 8 entries that are left.
test.each<[entries: number, rules: Section | undefined, dealt: string]>([
  [50, undefined, 'info 1-50, A 1-4, B 5-10, C 11-20'],
  [50, LAST_TWO, 'info 1-50, A 1-4, B 5-10, C 11-20, B 21-26, C 27-36, B 37-42, C 43-50'],
  [20, { repeat_pattern_type: 'all' }, 'info 1-20, A 1-4, B 5-10, C 11-20'],
  [3, undefined, 'info 1-3, A 1-3, B -, C -'],
])('a group with %i entries and the rules %j shows %s', (entries, rules, dealt) => {
  expect(deal(entries, rules)).toBe(dealt);
});

test('a child without a limit shows all remaining entries and is not repeated', () => {
  const unlimited = [child('A', 'grid-lm', ''), child('B', 'grid-lm', 5)];
  // An empty limit moves the start of the next slice to infinity, so nothing is left for B.
  expect(deal(9, undefined, unlimited)).toBe('A 1-9, B -');
  // The pattern is B alone. Its capacity counts as 0, which rules out a repetition although 7
  // entries exceed the limit of A.
  expect(deal(9, { repeat_pattern_type: 'last' }, [child('A', 'grid-lm', 2), child('B', 'list-lm')])).toBe(
    'A 1-2, B 3-9',
  );
});

// The base holds 20 of the 21 entries, so one repetition is needed. A count of 0 or empty text
// selects all four children, as does 9, which exceeds their number; undefined falls back to 1.
test.each([
  [0, 8],
  ['', 8],
  [undefined, 5],
  [9, 8],
])('a group that repeats the last %s of its four children has %i children', (count, length) => {
  const rules = { repeat_pattern_type: 'last', repeat_num_of_components: count };
  expect(generateRepeatableUIComponents(groupOf(children, rules), 21)).toHaveLength(length);
});

test('the last list or grid of a group loads the next page', () => {
  expect(getPagingIndex(getBaseComponents(groupOf(children)))).toBe(3);
  // No child asks for pages here, and the missing index of -1 is raised to 0.
  expect(getPagingIndex([info])).toBe(0);
});
