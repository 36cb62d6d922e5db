import { createSharedContext } from './createSharedContext';

/** Takes the horizontal scroll offset of a television row. */
export const HorizontalScrollContext = createSharedContext({
  offsetUpdater: (_offset: number): void => undefined,
});
