import { isEqual } from 'es-toolkit';
import { createVettoPipesLibrary } from './createVettoPipesLibrary';
import { nativeBridge } from './nativeBridge';
import type { PipesEngineGet, PipesProvider } from './types';

interface Engine {
  readonly get: PipesEngineGet;
}

let cached: { readonly providers: readonly PipesProvider[]; readonly engine: Engine } | undefined;

/** Returns the engine for these providers. Creates a new engine only if the providers have changed. */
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
