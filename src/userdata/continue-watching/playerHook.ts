/*
 * Prepares an entry for the player. A tracker looks up the saved position and starts listening to
 * player events, and the callback then receives a copy of the entry with that position; live
 * entries are passed on unchanged.
 */
import type { HookCallback } from '../../core/screenHooks/types';
import type { PipesEntry } from '../../core/types/feed';
import { isLive } from '../../player/core/isLive';
import { continueWatchingLogger as logger } from './continueWatchingLogger';
import { TrackedItem } from './TrackedItem';

/** Runs before a player opens: adds the saved position to the entry and starts to track its playback. */
export function playerHook(entry: PipesEntry, callback: HookCallback, configuration: unknown): void {
  if (isLive(entry)) {
    logger.debug('Present Player Hook finished, video is live, no need to track');
    callback({ payload: entry, success: true });
    return;
  }

  // Tracking starts before the callback lets the player open, so the first player events already
  // find their listeners.
  const tracker = new TrackedItem(entry, configuration);
  tracker.track();

  const { resumeLastUpdate, resumeTime, progress } = tracker.getPayload().extensions ?? {};
  const payload = {
    ...entry,
    extensions: { ...entry.extensions, resumeLastUpdate, resumeTime, progress },
  };
  const message = `Present Player Hook for ${entry.id}: ${entry.title} progress: ${entry.extensions?.progress}`;
  logger.debug({ message, data: { item: entry } });
  callback({ payload, success: true });
}
