import { once } from 'es-toolkit';
import type { CellConfiguration, CellElement, CellState, CellStates } from './types';

export const FOCUSABLE_STATES = ['default', 'focused', 'selected'] as const satisfies CellState[];

/**
 * Makes a configuration that has one element tree for each state and uses it for every type of entry. A tree
 * is built when it is first rendered.
 */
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
