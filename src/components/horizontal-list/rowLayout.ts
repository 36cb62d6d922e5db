import type { NativeScrollEvent } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import type { RowConfig } from './getConfig';

interface ScreenPaddings {
  readonly screen_padding_left?: number | null;
  readonly screen_padding_right?: number | null;
}

/** As wide as configured, or so wide that the cells of one view and a peek of the next fill the window. */
export function getCellWidth(config: RowConfig, theme: ScreenPaddings, windowWidth: number): number {
  if (!config.horizontal_list_scaled_switch) return config.horizontal_list_cell_width;

  const cells = config.horizontal_list_cells_per_view;
  const taken =
    (theme.screen_padding_left ?? 0) +
    (theme.screen_padding_right ?? 0) +
    config.component_padding_left +
    config.horizontal_list_next_offset +
    cells * config.component_gutter_horizontal;
  return Math.round((windowWidth - taken) / cells);
}

interface TelevisionRow {
  readonly count: number;
  readonly cellWidth: number;
  readonly gutter: number;
  readonly paddings: number;
  /** What the row may take up. */
  readonly width: number;
}

/** How far a row slides to bring a cell to where the first one began. It goes no further than its end. */
export function getSlideTo(
  index: number,
  { count, cellWidth, gutter, paddings, width }: TelevisionRow,
): number {
  const pitch = cellWidth + gutter;
  const furthest = count * pitch - gutter + paddings - width;
  return Math.max(0, Math.min(index * pitch, furthest));
}

/** The first entries, as many as the limit says; a limit that is no number, or 0, is none. */
export function limitedEntries(entries: unknown, itemLimit: unknown): readonly PipesEntry[] {
  if (!Array.isArray(entries)) return [];
  const limit = Number(itemLimit) || 0;
  return limit ? entries.slice(0, limit) : entries;
}

type ScrollPosition = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** How far a row is scrolled. Devices count from the left, also where the row starts at the right. */
export function getOffsetFromStart(
  { contentOffset: { x }, contentSize, layoutMeasurement }: ScrollPosition,
  startsAtFarEnd: boolean,
): number {
  return startsAtFarEnd ? contentSize.width - layoutMeasurement.width - x : x;
}
