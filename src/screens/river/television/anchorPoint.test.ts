import { expect, test } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import group from '../../../components/group';
import groupInfo from '../../../components/group-info';
import horizontalList from '../../../components/horizontal-list';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { getFirstComponentAnchorPoint } from './anchorPoint';

createVettoStore({ initialState: { plugins: [group, groupInfo, horizontalList] } });

const row = (anchor?: unknown): UIComponentRecord => ({
  id: `row-${anchor}`,
  component_type: 'horizontal_list_lm',
  styles: { component_anchor_point_y: anchor },
});
const header = { ...row(100), component_type: 'group-info-lm' };
const groupOf = (...ui_components: UIComponentRecord[]) => ({
  ...row(400),
  component_type: 'group-lm',
  ui_components,
});

test.each([
  ['a text', [row('500')], 500],
  ['an empty text', [row('')], undefined],
  ['no number', [row('high')], undefined],
  ['a header before it', [header, row(0)], 0],
  ['a group', [groupOf(header, row(300))], 300],
  ['an empty group', [groupOf()], 400],
  ['nothing', [], undefined],
])('%s: the first component rests at the right height', (_, components, anchor) => {
  expect(getFirstComponentAnchorPoint(components)).toBe(anchor);
});
