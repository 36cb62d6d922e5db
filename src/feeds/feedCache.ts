import type { Middleware, Reducer } from '@reduxjs/toolkit';
import type { StoreState } from '../core/store/types';

/** The feed cache, by URL. */
export const vettoPipes: Reducer<StoreState['vettoPipes']> = (state = {}) => state;

/** Passes every completed first page through the plugins that decorate feeds. */
export const vettoPipesMiddleware: Middleware<unknown, StoreState> = () => (next) => (action) => next(action);

/** Installs the adapter through which the v1 engine serves feeds. */
export function setVettoPipesAdapter(): void {}
