/*
 * Describes the shape of the whole Redux state. The keys of the context slices also type the table
 * of initial values in context.ts, from which the reducers are made, so a new key there needs an
 * initial value too. The full state extends these slices with the ones that are updated in other
 * ways. Fields are readonly because reducers return new objects instead of changing old ones.
 */
import type { ForegroundState } from '../../host/contract';
import type {
  CellStyles,
  ContentTypeEntry,
  Localizations,
  PipesEndpoints,
  PluginConfigurationRecord,
  RemoteConfigurations,
  RiverRecord,
  RuntimeConfigurationUrls,
  StylesDocument,
} from '../types/configuration';
import type { FeedCacheRecord } from '../types/feed';
import type { PluginRecord } from '../types/plugin';

export type Rivers = Readonly<Record<string, RiverRecord>>;
export type ContentTypes = Readonly<Record<string, ContentTypeEntry>>;

export interface AppSettings {
  readonly runtimeConfigurationUrls?: RuntimeConfigurationUrls;
}

export interface AppState {
  readonly appReady: boolean;
  readonly appLaunched: boolean;
  readonly appState: {
    readonly isAvailable: boolean | null;
    readonly currentState: ForegroundState | null;
    readonly nextState: ForegroundState | null;
    readonly eventType: string | null;
  };
}

/** The host's constants, and the values that are added during start-up. */
export interface AppData {
  readonly layoutVersion?: string;
  /**
   * Merged in by the rivers middleware when a loaded layout has an id.
   */
  readonly rivers_configuration_id?: string;
  /** Whether a link has replaced the app's layout with another one. */
  readonly isLayoutChosen?: boolean;
  readonly languageCode?: string;
  readonly languageLocale?: string;
  readonly countryLocale?: string;
  readonly isTabletPortrait?: boolean;
  readonly is_rtl?: boolean;
  readonly signedDeviceInfoToken?: string;
  /**
   * Loading copies the session's items without filtering them, so other keys can appear here with
   * unchecked types.
   */
  readonly [key: string]: unknown;
}

/** The slices that are replaced as a whole when they are loaded. */
export interface ContextSlices {
  readonly styles: StylesDocument;
  readonly rivers: Rivers;
  readonly plugins: readonly PluginRecord[];
  readonly components: Readonly<Record<string, unknown>>;
  /**
   * An empty object before loading, and null after a load that brought no endpoints.
   */
  readonly pipesEndpoints: PipesEndpoints | null;
  readonly contentTypes: ContentTypes | null;
  readonly cellStyles: CellStyles;
  readonly appSettings: AppSettings;
  readonly localizations: Localizations;
  readonly pluginConfigurations: Readonly<Record<string, PluginConfigurationRecord>>;
  readonly remoteConfigurations: RemoteConfigurations;
}
export type ContextKey = keyof ContextSlices;

export interface ScreenState {
  readonly selectedEntry?: { readonly id: string | number };
}

export interface StoreState extends ContextSlices {
  /** The feed cache, by URL. */
  readonly vettoPipes: Readonly<Record<string, FeedCacheRecord>>;
  readonly appState: AppState;
  readonly appData: AppData;
  /**
   * A screen has no key until its first selection, so readers must expect undefined although the
   * type doesn't show it.
   */
  readonly screenStates: Readonly<Record<string, ScreenState>>;
}
