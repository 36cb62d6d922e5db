export type Direction = 'up' | 'down' | 'left' | 'right';
export type Box = Pick<DOMRectReadOnly, 'left' | 'right' | 'top' | 'bottom'>;

/** A box as one sees it who looks in the direction of travel. */
interface Sight {
  readonly near: number;
  readonly far: number;
  readonly side: readonly [from: number, to: number];
}

/** A step aside counts double. */
const SIDE_WEIGHT = 2;

/** The position of the box that an arrow key leads to, -1 for none. Left and right lead only to what stands beside. */
export function nextBox(start: Box, boxes: readonly Box[], direction: Direction): number {
  const from = sightOf(start, direction);
  const middle = (from.near + from.far) / 2;
  const distances = boxes.map((box) => {
    const { near, side } = sightOf(box, direction);
    const aside = Math.max(0, side[0] - from.side[1], from.side[0] - side[1]);
    const isPassedOver = near < middle || (aside > 0 && (direction === 'left' || direction === 'right'));
    return isPassedOver ? Number.POSITIVE_INFINITY : Math.max(0, near - from.far) + aside * SIDE_WEIGHT;
  });
  const least = Math.min(...distances);
  return Number.isFinite(least) ? distances.indexOf(least) : -1;
}

function sightOf({ left, right, top, bottom }: Box, direction: Direction): Sight {
  if (direction === 'up') return { near: -bottom, far: -top, side: [left, right] };
  if (direction === 'down') return { near: top, far: bottom, side: [left, right] };
  if (direction === 'left') return { near: -right, far: -left, side: [top, bottom] };
  return { near: left, far: right, side: [top, bottom] };
}
