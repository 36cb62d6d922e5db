import type { ScrollToMiddle } from './scrollToMiddle.types';

/** Right-to-left lists also count their items from the first one: React Native mirrors the offset. */
export const scrollToMiddle: ScrollToMiddle = (list, { index, gutter, animated }) =>
  // the list counts the separator as a part of the item before it
  list.scrollToIndex({ index, viewPosition: 0.5, viewOffset: gutter / 2, animated });
