/*
 * Checks which rows may be unmounted while far from view, judged by their type, their rules and
 * their children. A store with the three plugins is created before the cases run.
 */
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
/**
 * Wraps one child, so that a case can vary either the child or the group's own rules.
 */
const groupOf = (child: UIComponentRecord, rules = {}) => ({
  id: 'group',
  component_type: 'group-lm',
  ui_components: [child],
  rules,
});

// The groups around the same rail differ only in the repeat pattern, so that rule alone decides.
// The group with a web page fails because of its child.
test.each<[string, UIComponentRecord, boolean]>([
  ['a row of cells may be unmounted', rail, true],
  [
    'a row that reloads whenever it mounts stays mounted',
    { ...rail, rules: { clear_cache_on_reload: true } },
    false,
  ],
  ['a web page stays mounted', page, false],
  ['a group of rows may be unmounted', groupOf(rail, { repeat_pattern_type: 'no' }), true],
  ['a group with a web page stays mounted', groupOf(page), false],
  ['a group with a repeat pattern stays mounted', groupOf(rail, { repeat_pattern_type: 'all' }), false],
])('%s', (_, component, canGo) => {
  expect(canBeLetGo(component)).toBe(canGo);
});
