/*
 * Checks which anchor point a list of components yields, from plain rows to headers and groups.
 * The plugins of the component types used here are put in the store before any case runs.
 */
import { expect, test } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import group from '../../../components/group';
import groupInfo from '../../../components/group-info';
import horizontalList from '../../../components/horizontal-list';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { getFirstComponentAnchorPoint } from './anchorPoint';

createVettoStore({ initialState: { plugins: [group, groupInfo, horizontalList] } });

/**
 * `anchor` is `unknown` so that cases can pass texts as well as numbers.
 */
const row = (anchor?: unknown): UIComponentRecord => ({
  id: `row-${anchor}`,
  component_type: 'horizontal_list_lm',
  styles: { component_anchor_point_y: anchor },
});
const header = { ...row(100), component_type: 'group-info-lm' };
/**
 * The group's own 400 differs from every child's value, so a result shows which record it came
 * from.
 */
const groupOf = (...ui_components: UIComponentRecord[]) => ({
  ...row(400),
  component_type: 'group-lm',
  ui_components,
});

// `Number('')` is 0, so an empty text needs its own check, while `high` becomes NaN. A real 0 must
// survive, as in the header case.
test.each([
  ['an anchor point published as a text is read as a number', [row('500')], 500],
  ['an empty text is no anchor point', [row('')], undefined],
  ['a text that is not a number is no anchor point', [row('high')], undefined],
  ['a header above the first component is skipped', [header, row(0)], 0],
  ['a group has the anchor point of its first child below the header', [groupOf(header, row(300))], 300],
  ['an empty group has its own anchor point', [groupOf()], 400],
  ['a screen without components has no anchor point', [], undefined],
])('%s', (_, components, anchor) => {
  expect(getFirstComponentAnchorPoint(components)).toBe(anchor);
});
