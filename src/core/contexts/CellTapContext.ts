import { createContext } from 'react';

/** A function that runs when a cell of the screen is tapped. Without a function, the tap opens the entry. */
export const CellTapContext = createContext<unknown>(undefined);
