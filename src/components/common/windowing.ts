/** How much of a long list is drawn beyond what is seen: little at a time, so that scrolling never waits for it. */
export const windowing = { windowSize: 5, maxToRenderPerBatch: 3 } as const;

/**
 * What continues a list whose end comes near. The list asks once each time it gets there, and again when a page leaves
 * room in the window: one that failed isn't asked for at every move of the finger.
 */
export const paging = (loadNextData: (() => void) | undefined) => ({
  onEndReached: loadNextData,
  onEndReachedThreshold: 0.2,
});
