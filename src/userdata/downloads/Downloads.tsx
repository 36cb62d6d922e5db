/*
 * Joins the download manager, which lives outside React, to the component tree, and draws nothing
 * itself. Settings flow from hooks into `manager.configure`, host events go straight to the
 * manager's handlers, and the manager sends copies of its table back through `setState`. Each new
 * table or configuration produces a new context value, which is handed to `offer`.
 */
import { useContext, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useAnalytics } from '../../core/analytics/AnalyticsContext';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import { VettoHookModalContext } from '../../core/screenHooks/VettoHookModalContext';
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { PipesEntry } from '../../core/types/feed';
import type { ActionPluginContext } from '../../core/types/plugin';
import { OFFLINE_CONTENT_EVENTS } from '../../host/contract';
import { host } from '../../host/host';
import { imageNameFromState } from './cellActionState';
import { DownloadManager, type ItemTable } from './DownloadManager';
import { OFFLINE_CONTENT } from './identifier';
import { isSupportDownloads } from './isSupportDownloads';
import { type DownloadsConfiguration, manifest } from './manifest';
import { pluginLogger } from './pluginLogger';

interface DownloadsActionContext extends ActionPluginContext {
  readonly configuration: DownloadsConfiguration;
  readonly state: ItemTable;
  readonly imageName: (entry: PipesEntry) => string;
  readonly isSupportDownloads: (entry: PipesEntry) => boolean;
}

export const { instance: manager } = DownloadManager;

/** Configures the download manager, connects it to the host's events and passes the context to `offer`. */
export function Downloads({ offer }: { offer: (value: DownloadsActionContext) => void }) {
  const [state, setState] = useState<ItemTable>({});
  const { sendDownloadsEvent } = useAnalytics();
  const connectionType = useConnectionInfo()?.type;
  const hookModal = useContext(VettoHookModalContext);
  const navigation = useNavigationSource();
  const { configurationFields, localizations } = usePluginConfiguration(OFFLINE_CONTENT, manifest);
  // The cast is unchecked, so the settings have the declared type only as far as the plugin's
  // configuration really supplies them.
  const configuration = configurationFields as unknown as DownloadsConfiguration;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the functions in the other values never change
  useLayoutEffect(() => {
    // A layout effect runs before the ordinary effect below, so the manager has its settings
    // before it starts to read downloads or receive events.
    manager.configure(
      configuration,
      localizations,
      navigation.get(),
      hookModal,
      sendDownloadsEvent,
      connectionType,
    );
    // renders the buttons again, which still show the previous settings
    setState({ ...manager.getState() });
  }, [configuration, localizations, connectionType]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, with the initial settings
  useEffect(() => {
    // The read continues only after its first await, so `setStateUpdate` on the next line is in
    // place before the read can notify anyone. A failed read is logged and leaves the table as it
    // was.
    manager.initializeState().catch((error) => pluginLogger.error(error));
    manager.setStateUpdate(setState);
    pluginLogger.addContext({ localizations, configuration });
    // The handlers are arrow functions stored on the instance, so they keep their `this` when
    // passed without binding.
    const releases = [
      host.events.addListener(OFFLINE_CONTENT_EVENTS.ItemStateChanged, manager.handleStateChange),
      host.events.addListener(OFFLINE_CONTENT_EVENTS.ItemProgressChanged, manager.handleProgressChange),
      host.appState.addListener(manager.handleAppStateChange),
    ];
    // The manager outlives this component. If the listeners stayed, mounting again would make it
    // handle every event twice.
    return () => {
      for (const release of releases) release();
    };
  }, []);

  // The memo prevents an endless loop: `offer` sets state in the parent, which renders this
  // component again, and a new object on each render would be offered again.
  const value = useMemo((): DownloadsActionContext => {
    const isSupported = (entry: PipesEntry) =>
      Boolean(host.OfflineContentModule) && isSupportDownloads(entry, configuration);
    return {
      configuration,
      state,
      // Reads the React copy of the table, so the picture changes together with the render that
      // the new state causes.
      imageName: ({ id }: PipesEntry) => imageNameFromState(state[String(id)]?.state),
      isSupportDownloads: isSupported,
      isActionAvailable: isSupported,
      // Waits for the downloads but discards the table, so the caller learns only that they are
      // ready.
      getInitialState: async () => void (await manager.getInitialState()),
      invokeAction: (entry: PipesEntry) => manager.invokeAction(entry),
      initialEntryState: manager.getItemState,
      addListener: manager.addListener,
    };
  }, [configuration, state]);
  // Runs before the screen is painted, so buttons do not first appear with the previous value.
  useLayoutEffect(() => offer(value), [offer, value]);
  return null;
}
