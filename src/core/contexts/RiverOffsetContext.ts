import { createSharedContext } from './createSharedContext';

/** Takes the scroll offset of a river. */
export const RiverOffsetContext = createSharedContext({
  riverOffsetUpdater: (_offset: number): void => undefined,
});
