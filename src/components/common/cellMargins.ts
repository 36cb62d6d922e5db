import type { FrameStyle } from './frame';

export interface CellsStyle extends FrameStyle {
  readonly component_gutter_horizontal?: number | null;
}

/** The component's paddings become margins of the outermost cells. A full row exactly fills the component. */
export function cellMargins(style: CellsStyle, columns: number, index: number, count: number) {
  const column = index % columns;
  const isInLastRow = Math.floor(index / columns) === Math.floor((count - 1) / columns);
  return {
    marginStart: (column === 0 ? style.component_padding_left : style.component_gutter_horizontal) ?? 0,
    marginEnd: (column === columns - 1 && style.component_padding_right) || 0,
    marginTop: (index < columns && style.component_padding_top) || 0,
    marginBottom: (isInLastRow && style.component_padding_bottom) || 0,
  };
}
