import type { RiverRecord } from '../../core/types/configuration';
import { createVettoPipesContext } from './createVettoPipesContext';

/** The current screen. */
export const VettoPipesScreenContext = createVettoPipesContext<RiverRecord>();
