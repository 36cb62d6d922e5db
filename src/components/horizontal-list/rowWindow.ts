/** The visible part of a row. */
export interface RowView {
  offset: number;
  width: number;
}

/** A range of cells. The cell at `to` is not part of it. */
type Cells = readonly [from: number, to: number];

/**
 * Cells are rendered on both sides of the visible part, for this many times its width. When less than half of
 * that is left on a side, new cells are rendered.
 */
const AHEAD = 2;
/** The end is near when less than this share of the visible width is left to scroll. */
const NEAR = 0.2;

/** Returns the cells in the visible part, and on both sides of it for `beyond` times its width. */
export const cellsIn = ({ offset, width }: RowView, pitch: number, beyond = 0): Cells => [
  Math.max(0, Math.floor((offset - width * beyond) / pitch)),
  Math.ceil((offset + width * (1 + beyond)) / pitch),
];

/** Returns the range of cells to render. The range stays the same while it reaches far enough. */
export function cellsToDraw(drawn: Cells, view: RowView, pitch: number): Cells {
  const [from, to] = cellsIn(view, pitch, AHEAD / 2);
  return drawn[0] <= from && drawn[1] >= to ? drawn : cellsIn(view, pitch, AHEAD);
}

export const isNearEnd = ({ offset, width }: RowView, length: number): boolean =>
  length - offset - width < NEAR * width;
