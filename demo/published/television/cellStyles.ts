/*
 * Defines how cards and headers look on television and exports these styles keyed by cell style
 * id. Shared sections for the cell and its title are built first and then spread into the card's
 * styles.
 */
import { cellStyle, family, prefixed } from '../../../src/config/build';
import { cellStyleId } from '../../../src/config/ids';
import { fonts } from '../../../src/config/look';
import type { CellStyle, CellStyles, Section } from '../../../src/core/types/configuration';
import { night } from './theme';

/**
 * Each name begins three keys in letters(), so a further system here reaches the labels built with
 * it. Line heights are rounded to whole numbers: size 26 gives 33.8, which becomes 34.
 */
const SYSTEMS = ['android', 'tvos', 'samsung', 'lg'];

/** A label's letters on every system. */
const letters = (font: string, size: number): Section =>
  Object.fromEntries(
    SYSTEMS.flatMap((system) => [
      [`${system}_font_family`, font],
      [`${system}_font_size`, size],
      [`${system}_line_height`, Math.round(size * 1.3)],
    ]),
  );

const cell: Section = {
  cell_background_color: night.clear,
  cell_focused_background_color: night.moon,
  cell_corner_radius: 28,
  ...family(['cell_padding_top', 'cell_padding_right', 'cell_padding_bottom', 'cell_padding_left'], 10),
};

const title = prefixed('text_label_1', {
  font_color: night.moon,
  font_color_focused: night.sky,
  ...letters(fonts.title, 26),
  ...family(['margin_top', 'margin_left', 'margin_right'], 8),
});

/**
 * The keys are readable names, which become ids only in the export below.
 */
const styles: Readonly<Record<string, CellStyle>> = {
  Card: cellStyle('cell_1_tv', {
    styles: { ...cell, ...title, text_label_2_switch: false },
    assets: { image_corner_radius: 20, content_badge_switch: false },
  }),
  Header: cellStyle('cell_info_mobile', {
    styles: {
      group_info_background_color: night.clear,
      ...family(['group_info_padding_left', 'group_info_padding_right'], 90),
      group_info_padding_bottom: 12,
      title_text_font_color: night.moon,
      button_element_switch: false,
      button_text_switch: false,
      button_icon_switch: false,
    },
    assets: { badge_asset_switch: false },
  }),
};

/**
 * If two names gave the same id, the later style would replace the earlier one.
 */
export const televisionCellStyles: CellStyles = Object.fromEntries(
  Object.entries(styles).map(([name, style]) => [cellStyleId(name), style]),
);
