/*
 * Turns what happens in a view into analytics events. `getAnalyticsFunctions` closes over the
 * properties of a view, and its functions combine them with the details of a tap, build the
 * payload with the helpers from the properties module and hand it to the sender. The launch event
 * needs no view and stands apart. The timed screen is kept at module level, so all views share one
 * measurement.
 */
import { host } from '../../host/host';
import type { RiverRecord, UIComponentRecord } from '../types/configuration';
import type { PipesEntry, PipesFeed } from '../types/feed';
import { secondsToTime } from '../utils/time';
import {
  ANALYTICS_ENTRY_EVENTS,
  DOWNLOADS_EVENTS,
  LEGACY_EVENTS,
  SCREEN_VIEW_EVENTS,
  TAPPING_EVENTS,
} from './events';
import {
  eventForComponent,
  eventForEntry,
  extensionsEvents,
  generalEvents,
  type ReportedItem,
  replaceAnalyticsPropsNils,
  screenEvents,
} from './properties';
import { endAnalyticsTimedEvent, postAnalyticEvent, startAnalyticsTimedEvent } from './sender';

/**
 * Of the feed, only the title is read; it is reported as the header of the component.
 */
interface FeedState {
  readonly data?: PipesFeed | null;
}

/** The properties of a view that its analytics events report. */
export interface ReportingProps {
  readonly component?: UIComponentRecord;
  readonly vettoPipesData?: FeedState;
  readonly item?: PipesEntry;
  /**
   * Compared strictly with the id of a tapped menu item, so it has to be an id of the same type.
   */
  readonly selected?: unknown;
  readonly assets?: Readonly<Record<string, unknown>>;
}

/** The data of an opened screen: its layout record, an entry with a `targetScreen`, or a hook's `payload`. */
interface ScreenData extends Partial<Omit<RiverRecord, 'type'>> {
  /**
   * Widened from the type in the layout record, because an entry holds an object here.
   */
  readonly type?: unknown;
  readonly payload?: unknown;
  readonly targetScreen?: unknown;
  readonly hookPlugin?: unknown;
  readonly title?: unknown;
}

interface CellTap {
  readonly item: PipesEntry;
  readonly index?: number;
  readonly component?: UIComponentRecord;
  readonly vettoPipesData?: FeedState;
  readonly screenData?: ScreenData;
}

interface ItemTap {
  readonly item: ReportedItem;
  readonly index?: number;
}

/**
 * A state without a row here gives an undefined name, which the sender drops without posting.
 */
const DOWNLOAD_STATE_EVENTS: Readonly<Record<string, string>> = {
  PREPARING: DOWNLOADS_EVENTS.download_start,
  COMPLETED: DOWNLOADS_EVENTS.download_success,
  ERROR: DOWNLOADS_EVENTS.download_error,
  NOT_EXISTS: DOWNLOADS_EVENTS.download_delete,
};

/** The name of the open screen. The time that the user spends on it is being measured. */
let timedScreen: string | undefined;

export function sendLaunchEvent(launchData?: Readonly<Record<string, unknown>>): void {
  // Built before the check so that a missing module is logged even though no event follows.
  const properties = generalEvents(launchData);
  if (host.LumenoCommunicationModule) postAnalyticEvent(LEGACY_EVENTS.LAUNCH_APP, properties);
}

/**
 * Reports an opened screen and moves the time measurement on to it. Data of a hook plugin is
 * ignored, so the time of the screen before it keeps running.
 */
function sendScreenEvent(screenData: ScreenData | null | undefined): void {
  if (!screenData || screenData.hookPlugin) return;
  // The data counts as an entry only if it has both a target screen and a title; otherwise the
  // entry properties are left out.
  const entry = screenData.targetScreen && screenData.title ? (screenData as PipesEntry) : undefined;
  const screen = screenOf(screenData);
  const properties = replaceAnalyticsPropsNils(screenEvents(screen, entry));

  // The old measurement must end before the new one starts. If a screen with the same name opens
  // again, the reverse order would overwrite its start time and then delete it.
  if (timedScreen) endAnalyticsTimedEvent(timedScreen, properties);
  // The title of an entry comes first, so two entries shown on one layout screen are timed under
  // their own titles. Without a title or a name, nothing is timed.
  timedScreen = entry?.title ?? screen.name;
  if (timedScreen) startAnalyticsTimedEvent(timedScreen);
  postAnalyticEvent(SCREEN_VIEW_EVENTS.SCREEN_VIEW, properties);
}

/** The functions with which a view sends its events to analytics. */
export function getAnalyticsFunctions(props: ReportingProps) {
  const cellProperties = ({ item, index, component, vettoPipesData }: CellTap) => {
    // The view's own feed wins over the one in the tap, and the same holds for the component
    // below.
    const feed = props.vettoPipesData ?? vettoPipesData;
    return {
      ...eventForEntry(item, index),
      ...eventForComponent(props.component ?? component, feed?.data?.title),
    };
  };
  // `more` is spread last, so its values win over those taken from the entry or its extensions.
  const playProperties = (entry: PipesEntry, more: object = {}) =>
    replaceAnalyticsPropsNils({ ...eventForEntry(entry), ...extensionsEvents(entry.extensions), ...more });
  const playTime = (seconds: number, completed: 'YES' | 'NO') => ({
    [ANALYTICS_ENTRY_EVENTS.ITEM_TIME_PLAYED]: secondsToTime(seconds),
    [ANALYTICS_ENTRY_EVENTS.ITEM_PLAY_COMPLETED]: completed,
  });

  return {
    // Without screen data the screen properties are still sent, each as `N/A`.
    sendOnClickEvent(tap: CellTap): void {
      const component = props.component ?? tap.component;
      postAnalyticEvent(TAPPING_EVENTS.TAP_CELL, {
        ...cellProperties(tap),
        ...extensionsEvents(tap.item.extensions),
        ...replaceAnalyticsPropsNils(screenEvents(screenOf(tap.screenData ?? {}))),
        Tappable: component?.rules?.component_cells_selectable || 'N/A',
      });
    },
    // The entry properties describe the tapped item, but the extensions come from the view's own
    // `item`.
    sendHeaderClickEvent: (tap: CellTap): void =>
      postAnalyticEvent(TAPPING_EVENTS.TAP_CELL, {
        ...cellProperties(tap),
        ...extensionsEvents(props.item?.extensions),
      }),
    sendMenuClickEvent: ({ item, index }: ItemTap): void =>
      postAnalyticEvent(
        TAPPING_EVENTS.TAP_MENU,
        replaceAnalyticsPropsNils({
          ...eventForEntry(item, index),
          'Item Selected': props.selected === item.id,
        }),
      ),
    sendMenuToggleEvent: (): void =>
      postAnalyticEvent(
        TAPPING_EVENTS.TAP_MENU,
        replaceAnalyticsPropsNils({ 'Logo File URL': props.assets?.menu_button }),
      ),
    // Both back buttons post the same event name; `trigger` tells them apart.
    sendBackButtonClickEvent: (): void =>
      postAnalyticEvent(TAPPING_EVENTS.TAP_NAVBAR_BACK_BUTTON, { trigger: 'navbar' }),
    sendHardwareBackButtonClickEvent: (): void =>
      postAnalyticEvent(TAPPING_EVENTS.TAP_NAVBAR_BACK_BUTTON, { trigger: 'device' }),
    sendOnNavItemClickEvent: ({ item, index }: ItemTap): void =>
      postAnalyticEvent(TAPPING_EVENTS.TAP_MENU, eventForEntry(item, index)),
    sendScreenEvent,
    // The start only records the time under the shared name `play`. A second start before a stop
    // therefore replaces the first start time, even for another entry.
    sendVideoItemPlayStartTimedEvent: (entry: PipesEntry, seconds: number): void =>
      startAnalyticsTimedEvent(LEGACY_EVENTS.PLAY_VOD_ITEM, playProperties(entry, playTime(seconds, 'NO'))),
    // Ends the measurement begun under `play`. The properties passed here are the ones posted,
    // along with the duration.
    sendVideoItemPlayStopTimedEvent: (entry: PipesEntry, seconds: number): void =>
      endAnalyticsTimedEvent(LEGACY_EVENTS.PLAY_VOD_ITEM, playProperties(entry, playTime(seconds, 'YES'))),
    sendVideoItemPlayEvent: (entry: PipesEntry): void =>
      postAnalyticEvent(LEGACY_EVENTS.PLAY_VOD_ITEM, playProperties(entry)),
    sendDownloadsEvent: ({ item, state }: { item: PipesEntry; state: string }): void =>
      postAnalyticEvent(
        DOWNLOAD_STATE_EVENTS[state],
        replaceAnalyticsPropsNils({ id: item.id, title: item.title, contentType: item.content?.type }),
      ),
  };
}
export type AnalyticsFunctions = ReturnType<typeof getAnalyticsFunctions>;

/**
 * Finds the layout record: a hook's payload first, then the target screen of an entry, else the
 * data itself. As a `const` below its callers, it can be used only once the module has been
 * evaluated.
 */
const screenOf = (screenData: ScreenData): Partial<RiverRecord> =>
  (screenData.payload ?? screenData.targetScreen ?? screenData) as Partial<RiverRecord>;
