import { createContext } from 'react';
import type { CellState } from '../types';

/** The state of the surrounding button. Texts and icons inside a button change their style with it. */
export const ButtonStateContext = createContext<CellState | undefined>(undefined);
