import { sendLaunchEvent } from '../../core/analytics/functions';
import type { LumenoManager } from '../../core/bridge/lumenoManager';
import { loadAppData } from '../../core/store/appData';
import { setAppLaunched, setAppReady } from '../../core/store/appState';
import type { AppSettings } from '../../core/store/types';
import type { PluginRecord } from '../../core/types/plugin';
import { coreAppLogger } from '../../core/utils/logger';
import { networkStatusReady } from './networkStatusReady';
import { getRemoteContextData } from './remoteConfiguration';
import { updateSessionNumber } from './updateSessionNumber';

export const logger = coreAppLogger.addSubsystem('AppLifeCycleManager');

/** A published configuration that takes longer still loads, but the app starts with the built-in one. */
const LONGEST_WAIT_FOR_CONFIGURATION = 10_000;

// biome-ignore lint/suspicious/noExplicitAny: plain and asynchronous actions
export type Dispatch = (action: any) => any;

export interface StartProps {
  readonly dispatch: Dispatch;
  readonly appSettings: AppSettings;
  readonly plugins: readonly PluginRecord[];
}

/** The app's own start-up task. */
export type AppLoader = (dispatch: Dispatch, getProps: () => object) => Promise<unknown>;

/** Runs the start-up tasks side by side, then opens the app, whatever failed. */
export async function startApp(
  { dispatch, ...props }: StartProps,
  appLoader: AppLoader,
  initialStates: readonly (() => unknown)[],
  { sendLumenoEvent, LUMENO_EVENTS }: Pick<LumenoManager, 'sendLumenoEvent' | 'LUMENO_EVENTS'>,
): Promise<void> {
  const { appSettings, plugins } = props;
  const [, appData] = await Promise.all([
    guarded(() => appLoader(dispatch, () => props)),
    guarded(async () => (await dispatch(loadAppData())) as { payload?: Record<string, unknown> }),
    guarded(networkStatusReady),
    guarded(updateSessionNumber),
    within(
      LONGEST_WAIT_FOR_CONFIGURATION,
      guarded(() => getRemoteContextData(dispatch, appSettings.runtimeConfigurationUrls ?? {}, plugins)),
    ),
  ]);

  await guarded(() => sendLaunchEvent(appData?.payload));
  await Promise.all(initialStates.map(guarded));

  dispatch(setAppReady());
  dispatch(setAppLaunched());
  logger.info('app is ready to be presented');
  sendLumenoEvent(LUMENO_EVENTS.LUMENO_READY);
}

/** A failure is logged, and holds nothing else up. */
async function guarded<T>(task: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await task();
  } catch (error) {
    logger.warning({ message: 'A loading operation failed: ', data: { error } });
    return undefined;
  }
}

function within<T>(milliseconds: number, task: Promise<T>): Promise<T | undefined> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    void task.then((result) => {
      clearTimeout(timer);
      resolve(result);
    });
  });
}
