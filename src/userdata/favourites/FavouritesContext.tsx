/*
 * Provides the favourites to the components through a React context. One manager, shared by the
 * whole module, does the work: the provider hands it the plugin's settings and texts, and
 * components reach its methods through the context value. That value is a constant object, so a
 * changed favourite does not re-render its consumers by itself; they hear of it through the
 * listeners.
 */
import { type ComponentType, createContext, type ReactNode, useLayoutEffect } from 'react';
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { ActionPluginContext } from '../../core/types/plugin';
import { FavouritesManager } from './FavouritesManager';
import { FAVOURITES_ACTION, type FavouritesConfiguration, manifest } from './manifest';

const manager = FavouritesManager.instance;

/**
 * Used by components outside a provider: actions do nothing, and the initial state is undefined.
 */
export const Context = createContext<ActionPluginContext | undefined>({
  invokeAction: () => undefined,
  getInitialState: async () => undefined,
});

/**
 * The methods are passed on without their object, so they must work when called detached from the
 * manager.
 */
const value = {
  isActionAvailable: manager.isActionAvailable,
  // A getter, so each read asks the manager; a plain property would keep the result from module
  // load.
  get state() {
    return manager.getState();
  },
  getInitialState: manager.initializeState,
  invokeAction: manager.invokeAction,
  initialEntryState: manager.getEntryState,
  addListeners: manager.addDataSourceListener,
  addListener: manager.addListener,
} satisfies ActionPluginContext & { state: unknown };

export const ContextProvider =
  (Component: ComponentType<{ children?: ReactNode }>) =>
  ({ children }: { children?: ReactNode }) => (
    <FavouritesProvider>
      <Component>{children}</Component>
    </FavouritesProvider>
  );

/** Configures the favourites from the plugin's settings, and provides them to the components below. */
function FavouritesProvider({ children }: { children: ReactNode }) {
  const { configurationFields, localizations } = usePluginConfiguration(FAVOURITES_ACTION, manifest);

  // a layout effect, because the app reads the favourites right after its first render
  useLayoutEffect(
    () => manager.configure(configurationFields as unknown as FavouritesConfiguration, localizations),
    [configurationFields, localizations],
  );

  return <Context value={value}>{children}</Context>;
}
