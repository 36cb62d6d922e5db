/*
 * Holds the contexts through which the parts of the screen share its settings, its analytics and
 * the state of the shown page. The types of the settings are derived from the manifest's fields,
 * so a field that is added there needs no second declaration here. The manifest is imported for
 * its types only, so this module does not load it.
 */
import { createContext } from 'react';
import type { AnalyticsPayload } from '../../../core/analytics/sender';
import type { Settings } from '../../../core/manifest/types';
import type { DataSourceRecord } from '../../../core/types/configuration';
import type { getGeneral, getLocalization, getStyles } from './manifest/sections';

export type General = Settings<ReturnType<typeof getGeneral>>;
export type Styles = Settings<ReturnType<typeof getStyles>>;

export interface WebViewConfiguration {
  readonly general: General;
  readonly styles: Styles;
  readonly localization: Settings<ReturnType<typeof getLocalization>>;
  readonly data: DataSourceRecord | undefined;
}

export interface WebViewAnalytics {
  readonly postEvent: (name: string, properties?: AnalyticsPayload) => void;
  /**
   * The caller keeps the returned object, since `stop` is the way to end the event.
   */
  readonly startTimedEvent: (name: string, properties?: AnalyticsPayload) => { readonly stop: () => void };
}

/** The state that the page reported last. */
export interface PageState {
  readonly title: string;
  /** The page's current address. */
  readonly uri: string;
  readonly isLoading: boolean;
  /** Null until the page has reported. */
  readonly canGoBack: boolean | null;
  readonly canGoForward: boolean | null;
}

export interface ShownPage extends PageState {
  readonly goBack: () => void;
  readonly goForward: () => void;
  readonly reload: () => void;
}

/**
 * The defaults are empty objects cast to the full types. Without a provider, `styles` is undefined
 * and reading a colour from it throws, so the providers must be above every reader.
 */
export const ConfigurationContext = createContext({} as WebViewConfiguration);
export const AnalyticsContext = createContext({} as WebViewAnalytics);
export const WebViewContext = createContext({} as ShownPage);
