import type { UIComponentRecord } from '../../../core/types/configuration';
import { findTarget, getComponentAnchorPoint, ownAnchorPoint } from './anchorPoint';

interface Layout {
  readonly rows: readonly UIComponentRecord[];
  /** Returns how far below the river's top a row with this anchor point stops. */
  readonly restingPlaceOf: (anchorPoint: number | undefined) => number;
}

/**
 * Moves a river's column of rows so that the focused row stops at its anchor point. When a row above the
 * focused row changes its height, the column moves without animation, so that the focused row stays where it
 * is on the screen.
 */
export function createColumn(slideTo: (offset: number, isInstant: boolean) => void) {
  const heights = new Map<string, number>();
  /** By row id: how far below the row's top the focus was when it left the row. */
  const remembered = new Map<string, number>();
  let layout: Layout = { rows: [], restingPlaceOf: () => 0 };
  let shown: { readonly id: string; readonly below: number } | undefined;
  let reached: number | undefined;

  function slide(isInstant = false) {
    const index = layout.rows.findIndex(({ id }) => id === shown?.id);
    if (!shown || index < 0) return;
    const top = layout.rows.slice(0, index).reduce((sum, { id }) => sum + (heights.get(id) ?? 0), 0);
    // the column is already at this offset, or on its way there
    if (top + shown.below === reached) return;
    reached = top + shown.below;
    slideTo(reached, isInstant);
  }

  return {
    setLayout(next: Layout) {
      layout = next;
    },
    measure(id: string, height: number) {
      if (heights.get(id) === height) return;
      heights.set(id, height);
      slide(true);
    },
    enter(row: UIComponentRecord) {
      const below = (remembered.get(row.id) ?? 0) - layout.restingPlaceOf(getComponentAnchorPoint(row));
      shown = { id: row.id, below };
      slide();
    },
    /**
     * For components that contain several rows, such as a grid: moves the column until the row that lies
     * `offset` below the component's top is at the anchor point.
     */
    scrollByOffset(offset: number, remember: boolean, componentId: string, index?: number) {
      if (remember) remembered.set(componentId, offset);
      const target = findTarget(layout.rows, componentId, index);
      if (!target || offset < 0) return;
      shown = { id: componentId, below: offset - layout.restingPlaceOf(ownAnchorPoint(target)) };
      slide();
    },
  };
}
