import { createSharedContext } from './createSharedContext';

/** A function to call with the horizontal scroll offset of a television row. */
export const HorizontalScrollContext = createSharedContext({
  offsetUpdater: (_offset: number): void => undefined,
});
