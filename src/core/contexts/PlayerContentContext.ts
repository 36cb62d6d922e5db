import type { PipesEntry } from '../types/feed';
import { createSharedContext } from './createSharedContext';

/** The entry that the player is showing. */
export const PlayerContentContext = createSharedContext<{ playerContent: PipesEntry | null }>(
  { playerContent: null },
  ({ value }) => typeof value === 'object',
);
