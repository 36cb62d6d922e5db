import { bootstrapVettoPipes } from './bootstrapVettoPipes';
import type { PipesEngineAnswer, PipesProvider } from './types';
import { VettoPipesAdapter } from './VettoPipesAdapter';

const adapter = new VettoPipesAdapter({ bootstrapper: bootstrapVettoPipes });

/** Asks the engine of these providers for a feed. */
export function loadByEngine(url: string, providers: readonly PipesProvider[]): Promise<PipesEngineAnswer> {
  adapter.bootstrap(providers);
  return new Promise((resolve, reject) => {
    adapter.get(url, (answer) => {
      if (Number(answer.code) === 200 && answer.response) resolve(answer);
      else reject(answer.response);
    });
  });
}
