import { isEqual } from 'es-toolkit';
import { createVettoPipesLibrary } from './createVettoPipesLibrary';
import { nativeBridge } from './nativeBridge';
import type { PipesEngineGet, PipesProvider } from './types';

interface Engine {
  readonly get: PipesEngineGet;
}

let cached: { readonly providers: readonly PipesProvider[]; readonly engine: Engine } | undefined;

/** The engine of these providers; made anew only when they differ from the last ones. */
export function bootstrapVettoPipes(providers: readonly PipesProvider[]): Engine {
  if (!cached || !isEqual(providers, cached.providers)) {
    cached = {
      providers,
      engine: { get: createVettoPipesLibrary({ providers, release: 'dev', nativeBridge }) },
    };
  }
  return cached.engine;
}

/** @public */
export function resetVettoPipesAdapterCache(): void {
  cached = undefined;
}
