import type { DataSourceRecord, Section } from '../../core/types/configuration';
import { type ComponentDraft, type ComponentOptions, component } from '../build';

export const row = (data: DataSourceRecord, { styles, ...options }: ComponentOptions = {}): ComponentDraft =>
  component('horizontal_list_lm', {
    cell: 'Card',
    data,
    styles: { horizontal_list_cell_width: 400, ...styles },
    ...options,
  });

export const grid = (data: DataSourceRecord, styles: Section = {}): ComponentDraft =>
  component('grid-lm', { cell: 'Card', data, styles: { component_columns: 4, ...styles } });

export const heading = (title = ''): ComponentDraft =>
  component('group-info-lm', { cell: 'Header', localizations: { en: { title_override: title } } });

export const group = (
  data: DataSourceRecord,
  ui_components: readonly ComponentDraft[],
  { rules, ...options }: ComponentOptions = {},
): ComponentDraft =>
  component('group-lm', {
    data,
    ui_components,
    rules: { hide_component_if_data_is_empty: true, repeat_pattern_type: 'no', ...rules },
    ...options,
  });
