/*
 * Connects the shared manager of started videos to React. The provider keeps a copy of the
 * manager's list as state, and replaces it when a load or save that was called through the context
 * resolves. A layout effect passes the settings from the store to the manager, at mount and
 * whenever the plugin's configuration changes.
 */
import { type ComponentType, createContext, type ReactNode, useLayoutEffect, useMemo, useState } from 'react';
import { localStorage, sessionStorage } from '../../core/bridge/storage';
import { usePlugin } from '../../core/plugins/usePlugin';
import { appStore } from '../../core/store/appStore';
import type { PipesEntry } from '../../core/types/feed';
import type { ActionPluginContext } from '../../core/types/plugin';
import { isWeb } from '../../core/utils/platform';
import { getSessionStorageData } from '../sync/storageKey';
import { type ContinueWatchingConfiguration, getPluginConfigurations } from './configuration';
import { continueWatchingLogger as logger } from './continueWatchingLogger';
import { Manager } from './Manager';
import { CONTINUE_WATCHING } from './manifest';
import type { ContinueWatchingItem } from './resumeData';

interface ContinueWatchingValue extends ActionPluginContext {
  readonly state?: readonly ContinueWatchingItem[];
  readonly setItem?: (entry: PipesEntry) => Promise<void>;
  readonly getItem?: (entry: PipesEntry) => ContinueWatchingItem | null;
}

/**
 * The default is an empty object, so a component outside the provider finds neither a list nor
 * functions. That is why the fields above are optional.
 */
export const Context = createContext<ContinueWatchingValue | undefined>({});

export const ContinueWatchingContextProvider =
  (Component: ComponentType<{ children?: ReactNode }>) => (props: { children?: ReactNode }) => (
    <ContinueWatchingProvider>
      <Component {...props} />
    </ContinueWatchingProvider>
  );

function ContinueWatchingProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState<readonly ContinueWatchingItem[]>([]);
  const manager = Manager.getInstance();

  // changes when the published settings replace the built-in ones
  const configuration = usePlugin(CONTINUE_WATCHING)?.configuration;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `configureManager` reads the configuration from the store
  useLayoutEffect(configureManager, [configuration]);

  // The value keeps its identity until the list changes, so a re-render of the provider alone does
  // not re-render the context's consumers.
  const value = useMemo(
    () => ({
      state,
      getItem: manager.getItem,
      getInitialState: async () => {
        setState(await manager.getInitialState());
        return true;
      },
      // The manager resolves with its list in memory and does not wait for the write to the
      // device, so a full storage does not delay the new state.
      setItem: async (entry: PipesEntry) => setState(await manager.setItem(entry)),
    }),
    [state, manager],
  );
  return <Context value={value}>{children}</Context>;
}

function configureManager(): void {
  const { languageCode, languageLocale, urlSchemePrefix } = appStore.get('appData');
  const config = getPluginConfigurations(appStore.get('plugins'));
  pretendUser(config);
  const urlScheme = isWeb() ? firstScheme(urlSchemePrefix) : undefined;
  Manager.getInstance().setConfiguration({ ...config, urlScheme }, languageCode || languageLocale || 'en');
}

/**
 * Spaces go first, then the part before the first comma is taken: 'app, app-dev' gives 'app'. Null
 * or an empty text gives undefined instead of ''.
 */
const firstScheme = (schemes: unknown) =>
  String(schemes ?? '')
    .replace(/\s/g, '')
    .split(',')[0] || undefined;

/** For development: stores the configured user identifier, as if that user were signed in. */
function pretendUser(config: ContinueWatchingConfiguration): void {
  const { debug_mock_user_id_enabled: enabled, debug_mock_user_id_value: user } = config;
  const place = getSessionStorageData(config.user_identifier_storage_key);
  if (enabled !== 'on' || !user || !place) return;

  // The session storage is written only after the local write has succeeded. A failure of either
  // is logged and does not stop the configuration.
  localStorage
    .setItem(place.key, user, place.namespace)
    .then(() => sessionStorage.setItem(place.key, user, place.namespace))
    .catch((error) => logger.error(error));
}
