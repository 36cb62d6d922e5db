/** The part of a row that is seen. */
export interface RowView {
  readonly offset: number;
  readonly width: number;
}

/** Cells are drawn so many widths of the visible part beyond both its ends; once less than half of it is left, anew. */
const AHEAD = 2;
/** Near the end is less than this share of the visible part away from it. */
const NEAR = 0.2;

/** The cells to draw, from one position up to another; the same as before while these still do. */
export function cellsToDraw(
  drawn: readonly [from: number, to: number],
  { offset, width }: RowView,
  pitch: number,
): readonly [from: number, to: number] {
  const reach = (widths: number) =>
    [
      Math.max(0, Math.floor((offset - width * widths) / pitch)),
      Math.ceil((offset + width * (1 + widths)) / pitch),
    ] as const;
  const [from, to] = reach(AHEAD / 2);
  return drawn[0] <= from && drawn[1] >= to ? drawn : reach(AHEAD);
}

export const isNearEnd = ({ offset, width }: RowView, length: number): boolean =>
  length - offset - width < NEAR * width;
