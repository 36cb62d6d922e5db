import type { Reducer } from 'redux';
import type {
  LayoutDocument,
  NavigationRecord,
  PluginConfigurationRecord,
  RiverRecord,
} from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import { objFromListWith } from '../utils/objects';
import type { ContextKey, ContextSlices } from './types';

export interface StoreAction {
  readonly type: string;
  readonly payload?: unknown;
  readonly meta?: unknown;
  readonly [extra: string]: unknown;
}

type Loader = (value: never) => { payload: unknown; meta?: unknown };

/** Makes an action. `payload` and `meta` are left out if they are undefined. */
export function actionCreator(type: string, payload?: unknown, meta?: unknown): StoreAction {
  return {
    type,
    ...(payload === undefined ? {} : { payload }),
    ...(meta === undefined ? {} : { meta }),
  };
}

export const LOAD_APP_CONTEXT = (key: string): string => `LOAD_${key.toUpperCase()}`;

/** The initial value of every slice. */
const INITIAL_CONTEXT: Readonly<Record<ContextKey, object>> = {
  styles: {},
  rivers: {},
  plugins: [],
  components: {},
  pipesEndpoints: {},
  contentTypes: {},
  cellStyles: {},
  appSettings: {},
  localizations: {},
  pluginConfigurations: {},
  remoteConfigurations: {},
};

const LOADERS: Readonly<Record<string, Loader>> = {
  pipesEndpoints: (value: { endpoints?: unknown } | undefined) => ({ payload: value?.endpoints ?? null }),
  rivers: riversLoader,
  pluginConfigurations: (records: readonly PluginConfigurationRecord[]) => ({
    payload: objFromListWith((record) => record.plugin.identifier, records),
  }),
  contentTypes: (value: unknown) => ({ payload: value || null }),
  plugins: (plugins: readonly PluginRecord[]) => ({ payload: plugins.map(unwrapModule) }),
};

/** Returns the action creator for one context key. */
export const loadAppContext = (key: string) => (value: unknown) => {
  const { payload, meta } = Object.hasOwn(LOADERS, key)
    ? (LOADERS[key] as (value: unknown) => { payload: unknown; meta?: unknown })(value)
    : { payload: value, meta: undefined };
  return actionCreator(LOAD_APP_CONTEXT(key), payload, meta);
};

/**
 * Loads the values in the order of `data`. Plugins must come before rivers, because rivers look up their
 * plugins. If a value can't be read, the function throws before anything is loaded.
 */
export function loadAppContextData(
  dispatch: (action: StoreAction) => unknown,
  data: Readonly<Record<string, unknown>>,
) {
  const actions = Object.entries(data).map(([key, value]) => loadAppContext(key)(value));
  for (const action of actions) dispatch(action);
}

export const contextReducers = Object.fromEntries(
  Object.entries(INITIAL_CONTEXT).map(([key, initial]) => [key, sliceReducer(key, initial)]),
) as { [K in ContextKey]: Reducer<ContextSlices[K]> };

function sliceReducer(key: string, initial: object): Reducer {
  const type = LOAD_APP_CONTEXT(key);
  return (state = initial, action) => (action.type === type ? (action as StoreAction).payload : state);
}

function riversLoader(layout: LayoutDocument | undefined) {
  const screens = withNavigations(layout?.navigations, layout?.screens ?? []);
  return {
    payload: objFromListWith((screen) => screen.id, screens.map(withComponents)),
    meta: { layoutId: layout?.id },
  };
}

/** Layouts of version "v1" tell a screen from other items by its list of components, even if it is empty. */
const withComponents = (screen: RiverRecord): RiverRecord => ({ ui_components: [], ...screen });

/** Adds the layout's shared navigations to every screen that has no navigation of the same category. */
function withNavigations(
  shared: readonly NavigationRecord[] | undefined,
  screens: readonly RiverRecord[],
): readonly RiverRecord[] {
  if (!shared?.length) return screens;
  return screens.map((screen) => {
    const own = screen.navigations ?? [];
    const missing = shared.filter(
      ({ category }) => !own.some((navigation) => navigation.category === category),
    );
    return { ...screen, navigations: [...own, ...missing] };
  });
}

/** A plugin's module may be a whole code module, whose default export is meant. */
export function unwrapModule(plugin: PluginRecord): PluginRecord {
  const module = plugin.module as { default?: unknown } | undefined;
  return { ...plugin, module: module?.default ?? module };
}
