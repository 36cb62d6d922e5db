/*
 * Chooses between two values; only "focused" counts, so "focused_selected" gets `other`.
 */
import type { CellState } from '../../engine/types';

export const ifElseFocused = <T>(state: CellState, focused: T, other: T): T =>
  state === 'focused' ? focused : other;
