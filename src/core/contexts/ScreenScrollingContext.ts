import { createSharedContext } from './createSharedContext';

/**
 * Functions with which a focused list on a television scrolls the screen that contains it. Only plugins from outside set
 * and call them.
 */
export const ScreenScrollingContext = createSharedContext(
  {
    mainOffsetUpdater: (..._position: unknown[]): void => undefined,
    mainFocusItemUpdater: (..._item: unknown[]): void => undefined,
  },
  ({ value }) => typeof value === 'function',
);
