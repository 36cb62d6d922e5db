/*
 * Turns short descriptions of screens, components and cell styles into the full records of a
 * layout. `component` makes a draft without an id and a position, and `screen` adds both to the
 * whole tree of drafts. The options override the initial values: some sections are merged key by
 * key, the others are replaced as a whole.
 */
import type {
  CellStyle,
  DataSourceRecord,
  RiverRecord,
  ScreenHookEntry,
  Section,
  UIComponentRecord,
} from '../core/types/configuration';
import { cellStyleId, idOf, screenId } from './ids';

/** The same functions build the layouts of both devices. */
export type Device = 'phone' | 'tablet';

/** A component without an id and a position. It gets both from its screen. */
export type ComponentDraft = Omit<UIComponentRecord, 'id' | 'position' | 'ui_components'> & {
  readonly ui_components?: readonly ComponentDraft[];
};

/**
 * Leaves out what `screen` sets itself. The components are passed as drafts under `components`,
 * not as finished records.
 */
export interface ScreenOptions
  extends Partial<Omit<RiverRecord, 'id' | 'name' | 'ui_components' | 'hooks' | 'plugin_type'>> {
  readonly components?: readonly ComponentDraft[];
  /** Plugins that run before the screen opens, in this order. */
  readonly hooks?: readonly ScreenHookEntry[];
}

export function screen(
  name: string,
  { components = [], hooks = [], ...sections }: ScreenOptions,
): RiverRecord {
  // The order matters. `sections` replaces whole sections such as `data` or `advertising`, while
  // `general`, `styles` and `rules` come after it and are merged, so that setting one rule keeps
  // the other initial ones.
  return {
    id: screenId(name),
    name,
    type: 'general_content',
    home: false,
    home_offline: false,
    supports_offline: false,
    data: {},
    localizations: {},
    advertising: { banner_ad_unit_id: '', interstitial_ad_unit_id: '', display_interstitial_once: true },
    ui_components: placed(components, name),
    ...sections,
    general: { identifier: '', nav_bar_id: '', screen_orientation: 'portrait', ...sections.general },
    styles: { family: 'FAMILY_1', ...sections.styles },
    rules: { pull_to_refresh_enabled: false, ...sections.rules },
    hooks: { preload_plugins: hooks, postload_plugins: [] },
  };
}

export interface ComponentOptions extends Partial<Omit<ComponentDraft, 'component_type' | 'data'>> {
  /** The name of the cells' style. */
  readonly cell?: string;
  /**
   * Empty if left out, for components that don't load a feed of their own.
   */
  readonly data?: DataSourceRecord;
}

export function component(
  component_type: string,
  { cell, data = {}, styles, rules, ...sections }: ComponentOptions,
): ComponentDraft {
  // Only `styles` and `rules` are merged with their initial values, and not deeply: a `header` in
  // the styles replaces the whole initial header. `advertising`, `general` and `localizations` are
  // replaced if given.
  return {
    component_type,
    data,
    styles: {
      cell_plugin_configuration_id: cell && cellStyleId(cell),
      cell_styles: null,
      header: { visible: null, style: null, data: { target: null } },
      ...styles,
    },
    rules: { item_limit: '', component_cells_selectable: true, clear_cache_on_reload: false, ...rules },
    advertising: {},
    general: {},
    localizations: {},
    ...sections,
  };
}

export const cellStyle = (
  plugin_identifier: string,
  { styles = {}, assets = {} }: { styles?: Section; assets?: Section },
): CellStyle => ({ plugin_identifier, configuration: { styles, assets, data: {}, general: {}, rules: {} } });

/** Gives several settings the same value: `family(['margin_top', 'margin_left'], 8)`. */
export const family = (keys: readonly string[], value: unknown): Section =>
  Object.fromEntries(keys.map((key) => [key, value]));

/** Puts an element's name before the keys of its settings: `prefixed('text_label_1', { switch: true })`. */
export const prefixed = (element: string, settings: Section): Section =>
  Object.fromEntries(Object.entries(settings).map(([key, value]) => [`${element}_${key}`, value]));

/**
 * Numbers the components of one parent and calls itself for those nested in them.
 */
const placed = (drafts: readonly ComponentDraft[], owner: string): readonly UIComponentRecord[] =>
  drafts.map(({ ui_components = [], ...draft }, position) => {
    // The path makes the id: the first component inside the second one of a screen `Home` is named
    // `Home/1/0`. Inserting or moving a component therefore changes the names of its later
    // siblings and of everything inside them, and the ids are made from these names.
    const name = `${owner}/${position}`;
    return { ...draft, id: idOf('component', name), position, ui_components: placed(ui_components, name) };
  });
