import { createContext } from 'react';
import type { CellState } from '../types';

/** The state of the button that an element stands in. */
export const ButtonStateContext = createContext<CellState | undefined>(undefined);
