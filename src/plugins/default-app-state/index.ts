/*
 * Exports a plugin that forwards app state changes to `playerManager` and drops events in which
 * the state stays the same.
 */
import { exportPlugin } from '../../core/plugins/registry';
import type { ForegroundState } from '../../host/contract';
import { playerManager } from '../../player/core/playerManager';

/** Tells the player when the app goes to the background and when it returns. */
const defaultAppState = {
  isAppStateListener: true,
  listenTo: ['change', 'visible'],
  weight: 0,

  async run(
    state: ForegroundState,
    _configuration: unknown,
    { previousAppState }: { previousAppState?: ForegroundState } = {},
  ): Promise<boolean> {
    // Without a given previous state, one that differs from the new state is assumed, so the event
    // still reaches the player: "active" is taken to follow "inactive".
    const previous = previousAppState ?? (state === 'active' ? 'inactive' : 'active');
    if (previous !== state) playerManager.appStateChange(state, previous);
    return true;
  },
};

export default exportPlugin(
  'Lumeno Default App State',
  defaultAppState,
  'general',
  'lumeno-default-app-state',
);
