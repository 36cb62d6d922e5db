import { createContext } from 'react';
import type { PipesEntry } from '../types/feed';

export type CellTapAction = (entry: PipesEntry, index?: number) => unknown;

/** A screen's own answer to taps on its cells. Only a function counts; otherwise a tap navigates. */
export const CellTapContext = createContext<unknown>(undefined);
