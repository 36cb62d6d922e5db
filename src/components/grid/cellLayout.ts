import type { FrameStyle } from '../common/frame';

export interface GridStyle extends FrameStyle {
  readonly component_gutter_horizontal?: number | null;
  readonly component_columns: number;
}

/** Layouts may ask for no columns at all. */
export const columnsOf = ({ component_columns }: GridStyle): number =>
  Math.max(1, Math.floor(component_columns));

export function cellWidthOf(style: GridStyle, componentWidth: number): number {
  const columns = columnsOf(style);
  const gutters = (style.component_gutter_horizontal ?? 0) * (columns - 1);
  const paddings = (style.component_padding_left ?? 0) + (style.component_padding_right ?? 0);
  return (componentWidth - paddings - gutters) / columns;
}

/** The component's paddings are margins of the outermost cells: a full row spans the component exactly. */
export function cellMargins(style: GridStyle, index: number, count: number) {
  const columns = columnsOf(style);
  const column = index % columns;
  const isInLastRow = Math.floor(index / columns) === Math.floor((count - 1) / columns);
  return {
    marginStart: (column === 0 ? style.component_padding_left : style.component_gutter_horizontal) ?? 0,
    marginEnd: (column === columns - 1 && style.component_padding_right) || 0,
    marginTop: (index < columns && style.component_padding_top) || 0,
    marginBottom: (isInLastRow && style.component_padding_bottom) || 0,
  };
}
