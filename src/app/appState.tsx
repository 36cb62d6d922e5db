import { sortBy } from 'es-toolkit';
import { type ComponentType, useEffect } from 'react';
import { setAppState } from '../core/store/appState';
import { appStore } from '../core/store/appStore';
import type { PluginRecord } from '../core/types/plugin';
import { coreAppLogger } from '../core/utils/logger';
import type { ForegroundState } from '../host/contract';
import { host } from '../host/host';

interface AppStateListener {
  readonly isAppStateListener?: boolean;
  readonly weight?: number;
  /** Returns true, or a promise of true, so that the next listener runs as well. */
  readonly run: (
    state: ForegroundState,
    configuration: unknown,
    options: { previousAppState: ForegroundState },
  ) => unknown;
}

/** Notifies the listening plugins and the store when the app goes to the background or returns. */
export function withAppManager<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  return (props) => {
    useEffect(() => {
      let currentState = host.appState.currentState;

      return host.appState.addListener((nextState) => {
        const previousState = currentState;
        currentState = nextState;
        // looked up at each change, because the plugins get their published configuration after the start
        void tell(appStateListeners(appStore.get('plugins')), nextState, previousState);
        appStore.dispatch(
          setAppState({ isAvailable: true, currentState: previousState, nextState, eventType: 'change' }),
        );
      });
    }, []);

    return <Component {...props} />;
  };
}

function appStateListeners(plugins: readonly PluginRecord[]) {
  const listeners = (plugins as readonly PluginRecord<AppStateListener>[]).filter(
    ({ module }) => module?.isAppStateListener === true,
  );
  return sortBy(listeners, [({ module }) => module?.weight ?? 0]);
}

async function tell(
  listeners: readonly PluginRecord<AppStateListener>[],
  state: ForegroundState,
  previousAppState: ForegroundState,
): Promise<void> {
  for (const { module, configuration, identifier } of listeners) {
    try {
      if (!(await module?.run(state, configuration, { previousAppState }))) return;
    } catch (error) {
      coreAppLogger.error({ message: `The app-state listener ${identifier} failed`, error });
    }
  }
}
