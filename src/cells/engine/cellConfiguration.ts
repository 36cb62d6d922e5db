import { once } from 'es-toolkit';
import type { CellConfiguration, CellElement, CellState, CellStates } from './types';

export const FOCUSABLE_STATES = ['default', 'focused', 'selected'] as const satisfies CellState[];

/** One tree for each of the states, the same for every type of entry; built when it is first drawn. */
export function cellConfigurationOf(
  states: readonly CellState[],
  treeOf: (state: CellState) => readonly CellElement[],
): CellConfiguration {
  const trees = Object.create(null) as CellStates;
  for (const state of states) {
    Object.defineProperty(trees, state, { get: once(() => treeOf(state)), enumerable: true });
  }
  return { content_types: { default: { states: trees } } };
}
