import { useSyncExternalStore } from 'react';
import { playerManager } from './playerManager';

/** Returns the result of `read` and renders when it changes. `read` must not create new objects. */
export const usePlayerManager = <T>(read: () => T): T => useSyncExternalStore(playerManager.subscribe, read);

/** A player without a state counts as buffering, because it has nothing to show yet. */
export const isBuffering = (): boolean => playerManager.getState()?.buffering ?? true;
