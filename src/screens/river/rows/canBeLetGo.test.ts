import { expect, test } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import group from '../../../components/group';
import groupInfo from '../../../components/group-info';
import horizontalList from '../../../components/horizontal-list';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { canBeLetGo } from './canBeLetGo';

createVettoStore({ initialState: { plugins: [group, groupInfo, horizontalList] } });

const rail = { id: 'rail', component_type: 'horizontal_list_lm' };
const page = { id: 'page', component_type: 'webview_component' };
const groupOf = (child: UIComponentRecord, rules = {}) => ({
  id: 'group',
  component_type: 'group-lm',
  ui_components: [child],
  rules,
});

test.each<[string, UIComponentRecord, boolean]>([
  ['a row of cells', rail, true],
  ['a row that loads anew each time', { ...rail, rules: { clear_cache_on_reload: true } }, false],
  ['a web page', page, false],
  ['a group of rows', groupOf(rail, { repeat_pattern_type: 'no' }), true],
  ['a group with a web page', groupOf(page), false],
  ['a group that repeats', groupOf(rail, { repeat_pattern_type: 'all' }), false],
])('%s', (_, component, canGo) => {
  expect(canBeLetGo(component)).toBe(canGo);
});
