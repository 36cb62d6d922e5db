import { sendLaunchEvent } from '../../core/analytics/functions';
import type { LumenoManager } from '../../core/bridge/lumenoManager';
import { loadAppData } from '../../core/store/appData';
import { setAppLaunched, setAppReady } from '../../core/store/appState';
import type { AppSettings } from '../../core/store/types';
import type { PluginRecord } from '../../core/types/plugin';
import { coreAppLogger } from '../../core/utils/logger';
import { within } from '../../core/utils/within';
import { loadDeviceToken } from '../../feeds/deviceToken';
import { loadBuiltIn } from './builtIn';
import { loadHomeFeeds } from './loadHomeFeeds';
import { networkStatusReady } from './networkStatusReady';
import { getRemoteContextData, loadBuiltInConfiguration } from './remoteConfiguration';
import { updateSessionNumber } from './updateSessionNumber';

export const logger = coreAppLogger.addSubsystem('AppLifeCycleManager');

/**
 * How long the start waits for the published configuration, and for the data that each plugin loads. Late
 * data is still used when it arrives.
 */
const LONGEST_WAIT = 10_000;
const RETRY_AFTER = 2000;

// biome-ignore lint/suspicious/noExplicitAny: plain and asynchronous actions
type Dispatch = (action: any) => any;

export interface StartProps {
  readonly dispatch: Dispatch;
  readonly appSettings: AppSettings;
  readonly plugins: readonly PluginRecord[];
}

/** An additional task to run when the app starts. */
export type AppLoader = (dispatch: Dispatch, getProps: () => object) => Promise<unknown>;

/** Runs the start-up tasks at the same time, then opens the app, even if some of them failed. */
export async function startApp(
  { dispatch, ...props }: StartProps,
  appLoader: AppLoader,
  initialStates: readonly (() => unknown)[],
  { sendLumenoEvent, LUMENO_EVENTS }: Pick<LumenoManager, 'sendLumenoEvent' | 'LUMENO_EVENTS'>,
): Promise<void> {
  const [, appData] = await Promise.all([
    guarded(() => appLoader(dispatch, () => props)),
    guarded(
      async () => (await dispatch(loadAppData(loadDeviceToken))) as { payload?: Record<string, unknown> },
    ),
    guarded(networkStatusReady),
    guarded(updateSessionNumber),
    guarded(() => loadConfiguration(props, dispatch)),
  ]);

  await guarded(() => sendLaunchEvent(appData?.payload));
  await Promise.all(initialStates.map((load) => within(LONGEST_WAIT, guarded(load))));
  // must come after the initial states, because plugins add their loaded data to the feeds
  await guarded(loadHomeFeeds);

  dispatch(setAppReady());
  dispatch(setAppLaunched());
  logger.info('app is ready to be presented');
  sendLumenoEvent(LUMENO_EVENTS.LUMENO_READY);
}

/** Loads the published configuration, or else the built-in one. Tries again until one of them loads. */
async function loadConfiguration(
  { appSettings, plugins }: Omit<StartProps, 'dispatch'>,
  dispatch: Dispatch,
): Promise<void> {
  const loadPublished = async () => {
    await getRemoteContextData(dispatch, appSettings.runtimeConfigurationUrls ?? {}, plugins);
    return true;
  };
  while (!(await within(LONGEST_WAIT, guarded(loadPublished)))) {
    const configuration = await guarded(loadBuiltIn);
    if (configuration) return loadBuiltInConfiguration(dispatch, configuration, plugins);
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
  }
}

/** Runs the task. Logs a failure instead of throwing it, so that the other tasks continue. */
async function guarded<T>(task: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await task();
  } catch (error) {
    logger.warning({ message: 'A loading operation failed: ', data: { error } });
    return undefined;
  }
}
