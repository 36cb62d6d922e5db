import { createSharedContext } from './createSharedContext';

/**
 * A function to call with the horizontal scroll offset of a television row. Only plugins from outside set and call it.
 */
export const HorizontalScrollContext = createSharedContext({
  offsetUpdater: (_offset: number): void => undefined,
});
