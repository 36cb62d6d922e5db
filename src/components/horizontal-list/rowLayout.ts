import type { NativeScrollEvent } from 'react-native';
import type { PipesEntry } from '../../core/types/feed';
import type { RowConfig } from './getConfig';

interface ScreenPaddings {
  readonly screen_padding_left?: number | null;
  readonly screen_padding_right?: number | null;
}

/**
 * Returns the configured cell width. Scaled cells are as wide as needed to fill the window with the
 * configured number of cells and a part of the next cell.
 */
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
  /** The width that is available for the row. */
  readonly width: number;
}

/** Returns how far a row slides to move a cell to the first cell's position. It stops at the row's end. */
export function getSlideTo(
  index: number,
  { count, cellWidth, gutter, paddings, width }: TelevisionRow,
): number {
  const pitch = cellWidth + gutter;
  const furthest = count * pitch - gutter + paddings - width;
  return Math.max(0, Math.min(index * pitch, furthest));
}

/** Returns the entries up to the limit. A limit that is 0 or not a number means no limit. */
export function limitedEntries(entries: unknown, itemLimit: unknown): readonly PipesEntry[] {
  if (!Array.isArray(entries)) return [];
  const limit = Number(itemLimit) || 0;
  return limit ? entries.slice(0, limit) : entries;
}

type ScrollPosition = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** Returns how far a row is scrolled from its start. Devices always count from the left. */
export function getOffsetFromStart(
  { contentOffset: { x }, contentSize, layoutMeasurement }: ScrollPosition,
  startsAtFarEnd: boolean,
): number {
  return startsAtFarEnd ? contentSize.width - layoutMeasurement.width - x : x;
}
