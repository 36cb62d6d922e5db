import type { CellConfiguration, CellElement, CellState, CellStates } from './types';

export const FOCUSABLE_STATES = ['default', 'focused', 'selected'] as const satisfies CellState[];

/** One tree for each of the states, the same for every type of entry. */
export function cellConfigurationOf(
  states: readonly CellState[],
  treeOf: (state: CellState) => readonly CellElement[],
): CellConfiguration {
  const trees = Object.fromEntries(states.map((state) => [state, treeOf(state)])) as CellStates;
  return { content_types: { default: { states: trees } } };
}
