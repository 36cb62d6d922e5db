import type { ComponentType, Context } from 'react';
import type { PipesEntry, PipesFeed } from './feed';

export const VettoPluginType = {
  player: 'player',
  menu: 'menu',
  analytics: 'analytics',
  auth_provider: 'auth_provider',
  broadcaster_selector: 'broadcaster_selector',
  push_provider: 'push_provider',
  ui_component: 'ui_component',
  general: 'general',
  login: 'login',
  data_source_provider: 'data_source_provider',
  navigation: 'navigation',
  article: 'article',
  nav_item: 'nav_item',
  nav_bar: 'nav_bar',
  cell_builder: 'cell_builder',
  video_advertisement: 'video_advertisement',
  error_monitoring: 'error_monitoring',
  player_overlay: 'player_overlay',
} as const;
export type VettoPluginType = keyof typeof VettoPluginType;

/** What screens and groups have to know of a component, whose look it leaves open. */
export interface ComponentTraits {
  /**
   * A header belongs to what stands below it, shows the feed itself and takes none of its entries. An empty state stands
   * in for a group's rows while there are no entries. A screen has no other rows beside it.
   */
  readonly role: 'row' | 'header' | 'group' | 'emptyState' | 'screen';
  /** Whether it can ask for the next page of the feed that its group shares out. */
  readonly asksForPages: boolean;
  /** Whether it looks as it did when it is drawn again from the cached feed; a web page, say, would start anew. */
  readonly canBeLetGo: boolean;
}

/** One plugin. `module` is missing for a plugin that this build does not carry: every look-up passes over it. */
export interface PluginRecord<Module = unknown> {
  readonly name: string;
  readonly module: Module | undefined;
  readonly type: VettoPluginType;
  readonly identifier: string;
  /** The plugin's published configuration, null when there is none; added when the plugins are loaded. */
  readonly configuration?: unknown;
  /** Of a UI component. */
  readonly traits?: ComponentTraits;
}

/** State of an action for one entry, as its buttons show it. */
export interface EntryState {
  readonly state?: unknown;
  readonly label?: unknown;
  readonly asset?: unknown;
}

/** The value of an action plugin's context. Every member is optional. */
export interface ActionPluginContext {
  readonly initialEntryState?: (entry: PipesEntry) => EntryState | undefined;
  readonly invokeAction?: (
    entry: PipesEntry,
    options?: { updateState?: (state: EntryState) => void; context?: string },
  ) => unknown;
  readonly isActionAvailable?: (entry: PipesEntry) => boolean;
  readonly addListener?: (id: string | number, listener: (state: EntryState) => void) => () => void;
  readonly addListeners?: (
    listener: (change: { entryState: EntryState; entry: PipesEntry }) => void,
  ) => () => void;
  readonly getInitialState?: () => unknown;
  /** The plugin's own state; a plugin that gives no entry state lists the entries it holds here. */
  readonly state?: unknown;
  readonly masterCell?: { readonly isSelected?: (entry: PipesEntry) => boolean };
  readonly addFavourite?: (entry: PipesEntry) => unknown;
  readonly removeFavourite?: (entry: PipesEntry) => unknown;
}

/** The members by which the framework finds what a plugin's module takes part in; screen hooks: core/hooks. */
export interface PluginModuleMembers {
  // feeds
  readonly decorateFeed?: (feed: PipesFeed) => PipesFeed;
  readonly getDataSource?: () => unknown;
  readonly addDataSourceListener?: (reload: () => void) => () => void;
  // actions
  readonly actionName?: string;
  // biome-ignore lint/suspicious/noExplicitAny: wraps components of any props
  readonly contextProvider?: <P extends object>(component: ComponentType<P>) => ComponentType<any>;
  readonly context?: Context<ActionPluginContext | undefined>;
  // theme
  readonly isTheme?: boolean;
  readonly id?: string;
  readonly getProps?: (configuration: unknown) => Readonly<Record<string, unknown>>;
}
