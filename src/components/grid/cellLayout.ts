/*
 * Turns a grid's style settings into a column count and the width of one cell.
 */
import type { CellsStyle } from '../common/cellMargins';

interface GridStyle extends CellsStyle {
  readonly component_columns: number;
}

const USUAL_COLUMNS = 4;

/** Returns the number of columns. A number below 1 counts as not set. */
export const columnsOf = ({ component_columns }: GridStyle): number =>
  component_columns >= 1 ? Math.floor(component_columns) : USUAL_COLUMNS;

export function cellWidthOf(style: GridStyle, componentWidth: number): number {
  const columns = columnsOf(style);
  // Gutters lie between columns, so 3 columns have 2 of them and a single column has none. An
  // unset gutter counts as 0.
  const gutters = (style.component_gutter_horizontal ?? 0) * (columns - 1);
  const paddings = (style.component_padding_left ?? 0) + (style.component_padding_right ?? 0);
  return (componentWidth - paddings - gutters) / columns;
}
