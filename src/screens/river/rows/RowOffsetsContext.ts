import { createContext } from 'react';

/** Scroll positions of a row's horizontal lists, by component id, also kept while the row is unmounted. */
export const RowOffsetsContext = createContext<Map<string, number> | undefined>(undefined);
