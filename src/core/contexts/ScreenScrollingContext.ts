import { createSharedContext } from './createSharedContext';

/** Callbacks by which a focused television list moves the screen around it. */
export const ScreenScrollingContext = createSharedContext(
  {
    mainOffsetUpdater: (..._position: unknown[]): void => undefined,
    mainFocusItemUpdater: (..._item: unknown[]): void => undefined,
  },
  ({ value }) => typeof value === 'function',
);
