import type { ViewportEvent } from './ViewportEvents';

export interface ItemLayout {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Checks one axis. `ratio` enlarges the visible part at both ends, as a multiple of its size. */
function isInViewport(
  viewportOffset: number,
  viewportSize: number,
  itemOffset: number,
  itemSize: number,
  ratio: number,
): boolean {
  const margin = viewportSize * ratio;
  return (
    itemOffset <= viewportOffset + viewportSize + margin && itemOffset + itemSize >= viewportOffset - margin
  );
}

export const isLayoutInViewport = (event: ViewportEvent, item: ItemLayout, ratio: number): boolean =>
  isInViewport(event.offsetY, event.height, item.y, item.height, ratio) &&
  isInViewport(event.offsetX, event.width, item.x, item.width, ratio);
