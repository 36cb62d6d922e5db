/** How much of a long list is drawn beyond what is seen: little at a time, so that scrolling never waits for it. */
export const windowing = { windowSize: 5, maxToRenderPerBatch: 3 } as const;
