export interface MeasuredChild {
  readonly height: number;
  /** A header belongs to the child below it. */
  readonly isHeader: boolean;
}

/**
 * Returns how far to scroll into the group to reach the position `offset` below a child's top. The headers
 * directly above a child stay in view with its first row, and scroll out of view for its other rows.
 */
export function offsetInGroup(
  children: readonly (MeasuredChild | undefined)[],
  index: number,
  offset = 0,
): number {
  const above = children.slice(0, index);
  const firstHeader = above.findLastIndex((child) => !child?.isHeader) + 1;
  const heights = offset > 0 ? above : above.slice(0, firstHeader);
  return heights.reduce((sum, child) => sum + (child?.height ?? 0), offset);
}
