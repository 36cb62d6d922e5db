import { createSharedContext } from './createSharedContext';

/** A function to call with the scroll offset of a screen. Only plugins from outside set and call it. */
export const RiverOffsetContext = createSharedContext({
  riverOffsetUpdater: (_offset: number): void => undefined,
});
