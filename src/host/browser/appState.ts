import type { AppStateMonitor, ForegroundState } from '../contract';

/** A hidden page counts as an app in the background. */
export const appState: AppStateMonitor = {
  get currentState(): ForegroundState {
    return document.visibilityState === 'hidden' ? 'background' : 'active';
  },
  addListener: (listener) => {
    const report = () => listener(appState.currentState);
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
};
