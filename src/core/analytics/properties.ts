/*
 * Builds the payloads of analytics events from entries, components, screens and launch data. Each
 * builder maps one kind of object to flat properties, which the functions module merges into one
 * event. Some builders replace missing values themselves, while `screenEvents` and
 * `extensionsEvents` leave that to their callers.
 */
import { host } from '../../host/host';
import type { RiverRecord, UIComponentRecord } from '../types/configuration';
import type { PipesEntry } from '../types/feed';
import { isEmptyOrNil } from '../utils/empty';
import { getPlatform } from '../utils/platform';
import {
  APPLICATION_EVENTS,
  ANALYTICS_COMPONENT_EVENTS as COMPONENT,
  ANALYTICS_ENTRY_EVENTS as ENTRY,
  ANALYTICS_LAUNCH_EVENTS as LAUNCH,
  LEGACY_EVENTS,
} from './events';
import { type AnalyticsPayload, analyticsUtilsLogger } from './sender';

const NOT_GIVEN = 'N/A';
const { ITEM_NOT_AVAILABLE } = LEGACY_EVENTS;

/**
 * Keeps every property name and puts `N/A` in place of an empty value, so a report shows that
 * something was missing.
 */
export const replaceAnalyticsPropsNils = (properties: AnalyticsPayload): AnalyticsPayload =>
  Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [name, isEmptyOrNil(value) ? NOT_GIVEN : value]),
  );

/** A feed entry or a menu item. The `type` of a menu item is a plain text. */
export type ReportedItem = Pick<PipesEntry, 'id' | 'title' | 'content' | 'extensions' | 'screen_type'> & {
  /**
   * Feed entries wrap the type in an object, so `eventForEntry` checks for a text before reading
   * `value`.
   */
  readonly type?: string | { readonly value?: string };
  readonly data?: unknown;
  readonly position?: number;
};

/**
 * The target falls back from the data to the screen type, then to a fixed text. An index of 0
 * counts as absent: index 0 with position 3 reports 3. An entry without extensions is `Free`, but
 * one whose extensions lack `free: true` is `Paid`. The link is encoded as a single URI component.
 */
export function eventForEntry(entry: ReportedItem, index?: number): AnalyticsPayload {
  const source = entry.content?.src;
  const target = (entry.data as { target?: string | null } | undefined)?.target;
  return replaceAnalyticsPropsNils({
    [ENTRY.ITEM_TYPE]: typeof entry.type === 'string' ? entry.type : entry.type?.value,
    [ENTRY.ITEM_TITLE]: entry.title,
    [ENTRY.ITEM_ID]: entry.id,
    [ENTRY.ITEM_LINK]: source ? encodeURIComponent(source) : null,
    [ENTRY.ITEM_TARGET]: target || entry.screen_type || ITEM_NOT_AVAILABLE,
    [ENTRY.ITEM_INDEX]: index || entry.position || null,
    [ENTRY.ITEM_INDEX_IS_FREE]: entry.extensions && entry.extensions.free !== true ? 'Paid' : 'Free',
  });
}

export function eventForComponent(
  component: UIComponentRecord | undefined,
  headerTitle?: string,
): AnalyticsPayload {
  // Without a component the destructuring still works, and the event reports `NO` for the
  // connected screen and `N/A` for the id.
  const { data, styles, rules } = component ?? {};
  return replaceAnalyticsPropsNils({
    [COMPONENT.COMPONENT_ID]: component?.id,
    [COMPONENT.COMPONENT_TYPE]: component?.component_type,
    [COMPONENT.CELL_STYLE]: styles?.cell_plugin_configuration_id || ITEM_NOT_AVAILABLE,
    [COMPONENT.CONNECTED_SCREEN]: data?.connected ? 'YES' : 'NO',
    [COMPONENT.COMPONENT_TARGET]: data?.target || ITEM_NOT_AVAILABLE,
    [COMPONENT.COMPONENT_SOURCE]: data?.source,
    [COMPONENT.COMPONENT_SOURCE_TYPE]: data?.type,
    [COMPONENT.ITEM_LIMIT]: rules?.item_limit,
    [COMPONENT.HEADER_TITLE]: headerTitle,
  });
}

/**
 * Values become JSON text, so `{ free: true }` gives `custom_propertyfree` with the text `true`,
 * and a text value keeps its quotation marks.
 */
export const extensionsEvents = (
  extensions: Readonly<Record<string, unknown>> | undefined,
): AnalyticsPayload =>
  Object.fromEntries(
    Object.entries(extensions ?? {}).map(([key, value]) => [
      `${ENTRY.ITEM_CUSTOM_PROPERTY}${key}`,
      JSON.stringify(value),
    ]),
  );

/**
 * Without an entry, the three entry properties are absent instead of `N/A`, because spreading
 * `undefined` adds nothing.
 */
export function screenEvents(screen: Partial<RiverRecord>, entry?: PipesEntry): AnalyticsPayload {
  return {
    screen_layout_id: screen.id,
    screen_name: screen.name,
    screen_type: screen.type,
    home_screen: screen.home,
    ...(entry && {
      screen_title: entry.title,
      screen_entry_id: entry.id,
      screen_entry_type: entry.type?.value,
    }),
  };
}

/**
 * Launch data takes precedence over the constants of the host; an empty text in it also falls back
 * to them.
 */
export function generalEvents(launchData: Readonly<Record<string, unknown>> = {}): AnalyticsPayload {
  const constants = host.LumenoCommunicationModule;
  if (!constants) {
    analyticsUtilsLogger.warning({ message: 'failed to initialize LumenoCommunicationModule' });
    // An empty payload lets the caller carry on; `sendLaunchEvent` checks for the module itself
    // before posting.
    return {};
  }
  const version = launchData.version_name || constants.versionName;
  return replaceAnalyticsPropsNils({
    [LAUNCH.VERSION_NAME]: version,
    [LAUNCH.BUILD_VERSION]: launchData.build_version || constants.buildVersion,
    [LAUNCH.UUID]: constants.uuid,
    [LAUNCH.RIVERS_CONFIGURATION_ID]: launchData.rivers_configuration_id || constants.riversConfigurationId,
    [APPLICATION_EVENTS.APPLICATION_VERSION]: String(version),
    [APPLICATION_EVENTS.APPLICATION_NAME]: `${getPlatform()} | ${launchData.app_name || constants.appName}`,
  });
}
