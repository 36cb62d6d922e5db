/*
 * Turns the engine's callback into a promise, using one adapter for all calls.
 */
import { bootstrapVettoPipes } from './bootstrapVettoPipes';
import type { PipesEngineAnswer, PipesProvider } from './types';
import { VettoPipesAdapter } from './VettoPipesAdapter';

const adapter = new VettoPipesAdapter({ bootstrapper: bootstrapVettoPipes });

/** Loads a feed with the engine for these providers. */
export function loadByEngine(url: string, providers: readonly PipesProvider[]): Promise<PipesEngineAnswer> {
  // The engine is set and used without a pause between, so a call with other providers can't swap
  // it in the meantime.
  adapter.bootstrap(providers);
  return new Promise((resolve, reject) => {
    adapter.get(url, (answer) => {
      // A 200 with an empty body also rejects, with that body as the reason.
      if (Number(answer.code) === 200 && answer.response) resolve(answer);
      else reject(answer.response);
    });
  });
}
