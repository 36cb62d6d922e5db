import type { DataSourceRecord } from '../core/types/configuration';
import { type ComponentDraft, type ComponentOptions, component, type Device } from './build';

type Options = Omit<ComponentOptions, 'data'>;

/** A scrolling row cuts off its cells' shadows unless it has padding for them. */
const ROOM_FOR_SHADOWS = { component_padding_top: 6, component_padding_bottom: 18 };

/** A row of cells that scrolls sideways. */
export const rail = (
  device: Device,
  data: DataSourceRecord,
  { cells = device === 'tablet' ? 3.2 : 1.6, styles, ...options }: Options & { readonly cells?: number } = {},
): ComponentDraft =>
  component('horizontal_list_lm', {
    cell: 'Card',
    data,
    styles: {
      component_margin_top: 0,
      component_margin_bottom: 4,
      component_background_color: 'rgba(255, 255, 255, 0)',
      horizontal_list_scaled_switch: true,
      horizontal_list_cells_per_view: cells,
      horizontal_list_next_offset: 0,
      horizontal_list_snap_switch: true,
      horizontal_list_snap_to_alignment: 'start',
      mobile_horizontal_indicator_toggle: false,
      ...ROOM_FOR_SHADOWS,
      ...styles,
    },
    ...options,
  });

export const grid = (
  device: Device,
  data: DataSourceRecord,
  { columns = device === 'tablet' ? 3 : 2, styles, ...options }: Options & { readonly columns?: number } = {},
): ComponentDraft =>
  component('grid-lm', {
    cell: 'Card',
    data,
    styles: { component_columns: columns, component_background_color: 'rgba(0,0,0,0)', ...styles },
    ...options,
  });

export const list = (data: DataSourceRecord, { styles, ...options }: Options = {}): ComponentDraft =>
  component('list-lm', {
    cell: 'Row',
    data,
    styles: { component_background_color: '#FFFFFF00', component_gutter_vertical: 12, ...styles },
    ...options,
  });

export const hero = (data: DataSourceRecord, options: Options = {}): ComponentDraft =>
  component('hero-lm', { cell: 'Poster', data, ...options });

/** A group of components that are shown one below the other and share a feed. */
export const group = (
  data: DataSourceRecord,
  ui_components: readonly ComponentDraft[],
  { rules, ...options }: Options = {},
): ComponentDraft =>
  component('group-lm', {
    data,
    ui_components,
    rules: { hide_component_if_data_is_empty: true, repeat_pattern_type: 'no', ...rules },
    ...options,
  });

/** A group's title. Without `title`, the title of the group's feed is shown. */
export const heading = (title = ''): ComponentDraft =>
  component('group-info-lm', { cell: 'Header', localizations: { en: { title_override: title } } });

/** The notice that a group shows if its feed is empty. */
export const nothingYet = (entry_title: string, entry_summary: string, entry_image_asset_url: string) =>
  component('empty_group_component', {
    cell: 'Notice',
    general: { entry_image_asset_url, entry_image_key_name: 'image_base', entry_type: 'not-selectable' },
    localizations: { en: { entry_title, entry_summary } },
  });
