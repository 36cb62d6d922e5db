import { createContext } from 'react';

/** A screen's own answer to taps on its cells. Only a function counts; otherwise a tap navigates. */
export const CellTapContext = createContext<unknown>(undefined);
