export interface MeasuredChild {
  readonly height: number;
  /** A header belongs to the child below it. */
  readonly isHeader: boolean;
}

/**
 * How far the group has to move for what lies `offset` below a child's top. The headers right above a child stay in view
 * with its first row, and go with the rows below that.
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
