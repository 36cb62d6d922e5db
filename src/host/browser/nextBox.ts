export type Direction = 'up' | 'down' | 'left' | 'right';
export type Box = Pick<DOMRectReadOnly, 'left' | 'right' | 'top' | 'bottom'>;

/** The edges of a box, measured in the direction of an arrow key, and across that direction. */
interface Extent {
  readonly near: number;
  readonly far: number;
  readonly side: readonly [from: number, to: number];
}

/** Distances across the direction of the key count double. */
const SIDE_WEIGHT = 2;

/** Returns the index of the box to which an arrow key leads, or -1. Left and right stay on the same line. */
export function nextBox(start: Box, boxes: readonly Box[], direction: Direction): number {
  const from = extentOf(start, direction);
  const middle = (from.near + from.far) / 2;
  const distances = boxes.map((box) => {
    const { near, side } = extentOf(box, direction);
    const aside = Math.max(0, side[0] - from.side[1], from.side[0] - side[1]);
    const isPassedOver = near < middle || (aside > 0 && (direction === 'left' || direction === 'right'));
    return isPassedOver ? Number.POSITIVE_INFINITY : Math.max(0, near - from.far) + aside * SIDE_WEIGHT;
  });
  const least = Math.min(...distances);
  return Number.isFinite(least) ? distances.indexOf(least) : -1;
}

function extentOf({ left, right, top, bottom }: Box, direction: Direction): Extent {
  if (direction === 'up') return { near: -bottom, far: -top, side: [left, right] };
  if (direction === 'down') return { near: top, far: bottom, side: [left, right] };
  if (direction === 'left') return { near: -right, far: -left, side: [top, bottom] };
  return { near: left, far: right, side: [top, bottom] };
}
