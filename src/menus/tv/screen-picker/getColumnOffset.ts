import type { ScreenPickerStyles } from './pickerStyles';

/** What stays free below the column's last item. */
export const ROOM_BELOW = 60;

interface Item {
  readonly y: number;
  readonly height: number;
}

/** How far the column moves for an item: not at all before the items reach its lower end. */
export function getColumnOffset(
  { y, height }: Item,
  isLast: boolean,
  column: Pick<ScreenPickerStyles, 'height' | 'gutter'>,
): number {
  const roomBelow = isLast ? ROOM_BELOW : ROOM_BELOW - column.gutter;
  const position = 1 - roomBelow / column.height;
  return Math.max(0, y - position * (column.height - height));
}
