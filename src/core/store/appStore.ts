import type { Store } from 'redux';
import type { StoreState } from './types';

type AppStore = Store<StoreState> & { dispatch: (action: never) => unknown };

let store: AppStore | undefined;

/** Gives code outside React components access to the store. */
export const appStore = {
  set(created: AppStore): void {
    store = created;
  },

  get,

  getState: (): StoreState => existing().getState(),

  // biome-ignore lint/suspicious/noExplicitAny: takes plain and asynchronous actions
  dispatch: (action: any): any => (existing().dispatch as (action: unknown) => unknown)(action),

  subscribe: (listener: () => void): (() => void) => existing().subscribe(listener),
};

/** Returns one slice, or an object with those of the named slices that the state has. */
function get<K extends keyof StoreState>(key: K): StoreState[K];
function get<K extends keyof StoreState>(keys: readonly K[]): Pick<StoreState, K>;
function get(keys: keyof StoreState | readonly (keyof StoreState)[]): unknown {
  const state = existing().getState();
  if (typeof keys === 'string') return state[keys];
  return Object.fromEntries(keys.filter((key) => key in state).map((key) => [key, state[key]]));
}

function existing(): AppStore {
  if (!store) throw new Error('The store was read before it was created');
  return store;
}
