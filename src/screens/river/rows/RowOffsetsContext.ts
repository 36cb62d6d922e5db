import { createContext } from 'react';

/** How far the lists of one row are scrolled sideways, by component id; it outlives their being drawn. */
export const RowOffsetsContext = createContext<Map<string, number> | undefined>(undefined);
