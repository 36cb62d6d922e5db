import { useSyncExternalStore } from 'react';
import { playerManager } from './playerManager';

/** What `read` finds at the player that plays now, drawn again when that changes: best a plain value. */
export const usePlayerManager = <T>(read: () => T): T => useSyncExternalStore(playerManager.subscribe, read);

/** A player that says nothing yet has nothing to show. */
export const isBuffering = (): boolean => playerManager.getState()?.buffering ?? true;
