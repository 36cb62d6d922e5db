import type { ScreenPickerStyles } from './pickerStyles';

/** The free space below the last item of the column. */
export const ROOM_BELOW = 60;

interface Item {
  readonly y: number;
  readonly height: number;
}

/** Returns how far the column scrolls to show an item. It is 0 for items above the column's lower end. */
export function getColumnOffset(
  { y, height }: Item,
  isLast: boolean,
  column: Pick<ScreenPickerStyles, 'height' | 'gutter'>,
): number {
  const roomBelow = isLast ? ROOM_BELOW : ROOM_BELOW - column.gutter;
  const position = 1 - roomBelow / column.height;
  return Math.max(0, y - position * (column.height - height));
}
