/**
 * The records of the published configuration. Numbers may be written as text, sections may be missing, and
 * unknown keys are kept. Plugins read their own sections with the help of their manifests.
 */

/** A section whose keys are defined by a plugin's manifest. */
export type Section = Readonly<Record<string, unknown>>;

/** Language code -> text key -> text. */
export type Localizations = Readonly<Record<string, Readonly<Record<string, string>>>>;

export interface LayoutDocument {
  readonly api_version?: string;
  readonly id?: string;
  readonly screens?: readonly RiverRecord[];
  readonly content_types?: Readonly<Record<string, ContentTypeEntry>>;
  readonly navigations?: readonly NavigationRecord[];
}

/** One screen of the layout. */
export interface RiverRecord {
  readonly id: string;
  readonly name?: string;
  readonly type?: string;
  readonly data?: DataSourceRecord;
  readonly styles?: Section;
  readonly general?: Section;
  readonly rules?: Section;
  readonly advertising?: Section;
  readonly assets?: Section;
  readonly localizations?: Localizations;
  readonly home?: boolean;
  readonly home_offline?: boolean;
  readonly supports_offline?: boolean;
  readonly ui_components?: readonly UIComponentRecord[];
  readonly navigations?: readonly NavigationRecord[];
  readonly hooks?: {
    readonly preload_plugins?: readonly ScreenHookEntry[];
    readonly postload_plugins?: readonly ScreenHookEntry[];
  };
  /** Added when the screens are loaded: the type of the plugin that `type` names, or else `type` itself. */
  readonly plugin_type?: string;
}

export interface UIComponentRecord {
  readonly id: string;
  readonly name?: string;
  readonly component_type: string;
  readonly data?: DataSourceRecord;
  readonly position?: number;
  readonly rules?: Section;
  readonly styles?: Section;
  readonly general?: Section;
  readonly assets?: Section;
  readonly advertising?: Section;
  readonly localizations?: Localizations;
  readonly ui_components?: readonly UIComponentRecord[];
}

export interface DataSourceRecord {
  readonly source?: string | null;
  readonly type?: string | null;
  readonly mapping?: DataSourceMapping;
  readonly method?: string;
  readonly bodyParams?: Readonly<Record<string, unknown>>;
  readonly target?: string | null;
  readonly connected?: boolean | null;
}

/** Placeholder name -> where its value comes from. */
export type DataSourceMapping = Readonly<
  Record<string, { readonly source: 'entry' | 'screen' | 'search'; readonly property: string }>
>;

export interface NavigationRecord {
  readonly id?: string;
  readonly name?: string;
  readonly navigation_type: string;
  readonly category: 'menu' | 'nav_bar';
  readonly styles?: Section;
  readonly rules?: Section;
  readonly assets?: Section;
  readonly default?: boolean;
  readonly localizations?: Localizations;
  readonly nav_items?: readonly NavItemRecord[];
}

export interface NavItemRecord {
  readonly id: string;
  readonly title?: string;
  readonly position?: number;
  readonly type: string;
  readonly identifier?: string;
  readonly assets?: Section;
  readonly styles?: Section;
  readonly general?: Section;
  readonly localizations?: Localizations;
  readonly data?: {
    readonly source?: string | null;
    readonly type?: string | null;
    readonly connected?: boolean | null;
    readonly target?: string | null;
  };
}

export interface ScreenHookEntry {
  readonly identifier: string;
  readonly screen_id?: string;
  readonly weight: number | string;
  readonly [key: string]: unknown;
}

export interface ContentTypeEntry {
  readonly screen_id: string;
  /** The type of that screen. Added when the layout is loaded, and missing in published documents. */
  readonly screenType?: string;
}

export interface CellStyle {
  readonly plugin_identifier?: string;
  readonly configuration?: {
    readonly styles?: Section;
    readonly assets?: Section;
    readonly data?: Section;
    readonly general?: Section;
    readonly rules?: Section;
  };
  readonly [key: string]: unknown;
}
export type CellStyles = Readonly<Record<string, CellStyle>>;

export interface PluginConfigurationRecord {
  readonly plugin: { readonly identifier: string; readonly [key: string]: unknown };
  /** The configuration as JSON text or as an object. */
  readonly configuration_json?: unknown;
  readonly [key: string]: unknown;
}

export interface ContextKeyRecord {
  readonly key: string;
  readonly mapper?: string;
  readonly type: 'ctx' | 'header' | 'query' | 'bearerHeader' | 'bodyParam';
}

export interface PipesEndpointRecord {
  readonly method?: string;
  readonly mime_type?: string;
  readonly context_keys?: readonly string[];
  readonly context_obj?: readonly ContextKeyRecord[];
}
export type PipesEndpoints = Readonly<Record<string, PipesEndpointRecord>>;

export interface StyleColour {
  readonly color: string;
  readonly palette_color?: string;
}
export type StylesDocument = Readonly<Record<string, Readonly<Record<string, StyleColour>>>>;

export interface RemoteConfigurations {
  readonly general_settings?: Section;
  readonly assets?: Section;
  readonly styles?: Section;
  readonly localizations?: Localizations;
}

export type RuntimeConfigurationUrls = Readonly<Record<string, string>>;

/** The nine documents that configure the app. */
export interface BuiltInConfiguration {
  readonly layout: LayoutDocument;
  readonly tabletLayout: LayoutDocument;
  readonly styles: StylesDocument;
  readonly pluginConfigurations: readonly PluginConfigurationRecord[];
  readonly remoteConfigurations: RemoteConfigurations;
  readonly runtimeConfigurationUrls: RuntimeConfigurationUrls;
  readonly cellStyles: CellStyles;
  readonly tabletCellStyles: CellStyles;
  readonly pipesEndpoints: { readonly endpoints?: PipesEndpoints };
}
