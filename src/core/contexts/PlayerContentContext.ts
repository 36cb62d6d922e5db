import type { PipesEntry } from '../types/feed';
import { createSharedContext } from './createSharedContext';

/** What the player shows. */
export const PlayerContentContext = createSharedContext<{ playerContent: PipesEntry | null }>(
  { playerContent: null },
  ({ value }) => typeof value === 'object',
);
