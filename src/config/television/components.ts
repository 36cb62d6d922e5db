/*
 * Wraps the two components that lay out cells on televisions, with defaults that a caller can
 * replace.
 */
import type { DataSourceRecord, Section } from '../../core/types/configuration';
import { type ComponentDraft, type ComponentOptions, component } from '../build';

/**
 * `styles` is taken out of the options so that it merges with the default width; left in
 * `options`, it would replace the whole object.
 */
export const row = (data: DataSourceRecord, { styles, ...options }: ComponentOptions = {}): ComponentDraft =>
  component('horizontal_list_lm', {
    cell: 'Card',
    data,
    styles: { horizontal_list_cell_width: 400, ...styles },
    ...options,
  });

/**
 * A passed style wins even if it is unusable, such as -5 columns.
 */
export const grid = (data: DataSourceRecord, styles: Section = {}): ComponentDraft =>
  component('grid-lm', { cell: 'Card', data, styles: { component_columns: 4, ...styles } });
