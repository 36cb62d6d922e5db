import { createVettoPipesContext } from './createVettoPipesContext';

/** The text typed on a search screen. */
export const VettoPipesSearchContext = createVettoPipesContext<string>();
