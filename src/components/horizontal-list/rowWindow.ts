/** The part of a row that is seen. */
export interface RowView {
  offset: number;
  width: number;
}

/** The cells from one position up to, not including, another. */
type Cells = readonly [from: number, to: number];

/** Cells are drawn so many widths of the visible part beyond both its ends; once less than half of it is left, anew. */
const AHEAD = 2;
/** Near the end is less than this share of the visible part away from it. */
const NEAR = 0.2;

/** The cells in the visible part, and so many widths of it beyond both its ends. */
export const cellsIn = ({ offset, width }: RowView, pitch: number, beyond = 0): Cells => [
  Math.max(0, Math.floor((offset - width * beyond) / pitch)),
  Math.ceil((offset + width * (1 + beyond)) / pitch),
];

/** The same cells as before while these still do. */
export function cellsToDraw(drawn: Cells, view: RowView, pitch: number): Cells {
  const [from, to] = cellsIn(view, pitch, AHEAD / 2);
  return drawn[0] <= from && drawn[1] >= to ? drawn : cellsIn(view, pitch, AHEAD);
}

export const isNearEnd = ({ offset, width }: RowView, length: number): boolean =>
  length - offset - width < NEAR * width;
