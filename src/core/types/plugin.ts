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

/** Properties of a type of component that screens and groups need to know. */
export interface ComponentTraits {
  /**
   * A "header" belongs to the row below it and shows data of the feed itself, not of its entries. An
   * "emptyState" is shown in place of a group's rows while the feed has no entries. A "screen" is the only
   * component of its screen.
   */
  readonly role: 'row' | 'header' | 'group' | 'emptyState' | 'screen';
  /** Whether the component can load the next page of its group's feed. */
  readonly asksForPages: boolean;
  /**
   * Whether the component can be removed while it is far out of sight, because it looks the same when it is
   * rendered again from the cached feed. A web page, for example, would start again.
   */
  readonly canBeLetGo: boolean;
}

/** One plugin. `module` is undefined if this build lacks the plugin; look-ups then ignore the plugin. */
export interface PluginRecord<Module = unknown> {
  readonly name: string;
  readonly module: Module | undefined;
  readonly type: VettoPluginType;
  readonly identifier: string;
  /** The plugin's published configuration, null when there is none; added when the plugins are loaded. */
  readonly configuration?: unknown;
  /** Only for UI components. */
  readonly traits?: ComponentTraits;
}

/** The state of an action for one entry, which the action's buttons show. */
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
  /** The plugin's own state. Without `initialEntryState`, this is the list of the selected entries. */
  readonly state?: unknown;
  readonly masterCell?: { readonly isSelected?: (entry: PipesEntry) => boolean };
  readonly addFavourite?: (entry: PipesEntry) => unknown;
  readonly removeFavourite?: (entry: PipesEntry) => unknown;
}

/** Optional members of a plugin's module that the app looks for. For screen hooks see core/screenHooks. */
export interface PluginModuleMembers {
  // feeds
  readonly decorateFeed?: (feed: PipesFeed) => PipesFeed;
  readonly getDataSource?: () => unknown;
  readonly addDataSourceListener?: (reload: () => void) => () => void;
  // actions
  readonly actionName?: string;
  // biome-ignore lint/suspicious/noExplicitAny: it can wrap components with any props
  readonly contextProvider?: <P extends object>(component: ComponentType<P>) => ComponentType<any>;
  readonly context?: Context<ActionPluginContext | undefined>;
  // theme
  readonly isTheme?: boolean;
  readonly id?: string;
  readonly getProps?: (configuration: unknown) => Readonly<Record<string, unknown>>;
}
