import { createSharedContext } from './createSharedContext';

/** A function to call with the scroll offset of a screen. */
export const RiverOffsetContext = createSharedContext({
  riverOffsetUpdater: (_offset: number): void => undefined,
});
