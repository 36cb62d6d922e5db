/*
 * Holds one engine at a time and passes feed requests to it. `bootstrap` must run before the first
 * `get`, which throws otherwise; a later `bootstrap` replaces the engine for the requests that
 * follow.
 */
import type { PipesEngineGet, PipesProvider } from './types';

type Bootstrapper = (providers: readonly PipesProvider[]) => { get: PipesEngineGet };

/** Keeps the engine that was created for the current providers. */
export class VettoPipesAdapter {
  private readonly bootstrapper: Bootstrapper;
  private engineGet: PipesEngineGet | undefined;

  /**
   * The default `{}` lets a call without arguments reach the check below instead of failing while
   * destructuring.
   */
  constructor({ bootstrapper }: { bootstrapper?: Bootstrapper } = {}) {
    if (typeof bootstrapper !== 'function') {
      throw new Error('VettoPipesAdapter requires a bootstrapper function as argument');
    }
    this.bootstrapper = bootstrapper;
  }

  bootstrap(providers: readonly PipesProvider[]): void {
    this.engineGet = this.bootstrapper(providers).get;
  }

  /**
   * An arrow function keeps `this` when `get` is passed on by itself.
   */
  get: PipesEngineGet = (url, callback) => {
    if (!this.engineGet) {
      throw new Error(
        'VettoPipes engine is not bootstrapped - did you forget to call this.bootstrap(cachedProviders) ?',
      );
    }
    this.engineGet(url, callback);
  };
}
