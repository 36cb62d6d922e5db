import type { RiverRecord } from '../../core/types/configuration';
import { createVettoPipesContext } from './createVettoPipesContext';

/** The screen being shown. */
export const VettoPipesScreenContext = createVettoPipesContext<RiverRecord>();
