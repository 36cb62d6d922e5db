/**
 * Names the events and event properties that the analytics code reports. Keys are for the code and
 * values go into the reports, so changing a value changes what is reported. Several keys share a
 * value: the four play keys all give `play`, so reports can't tell them apart by name.
 */
export const LEGACY_EVENTS = {
  CHANNEL_ITEM_PLAY_WAS_TRIGGERED: 'play',
  HOME_SCREEN_VIEWED: 'screen_view',
  /** Not an event name, but the value that is reported for a missing target or cell style. */
  ITEM_NOT_AVAILABLE: 'Item Not Available',
  LAUNCH_APP: 'launch_app',
  PLAY_VOD_ITEM: 'play',
  PROGRAM_ITEM_PLAY_WAS_TRIGGERED: 'play',
  TAP_NAVBAR_ICON: 'tap_menu',
  TAP_SIDE_MENU: 'tap_menu',
  VOD_ITEM_PLAY_WAS_TRIGGERED: 'play',
} as const;

/**
 * `TIME_ON_SCREEN` is the name under which the sender posts each measured time.
 */
export const SCREEN_VIEW_EVENTS = { SCREEN_VIEW: 'screen_view', TIME_ON_SCREEN: 'time_on_screen' } as const;

export const TAPPING_EVENTS = {
  TAP_CELL: 'tap_cell',
  TAP_MENU: 'tap_menu',
  TAP_NAVBAR_BACK_BUTTON: 'tap_navbar_back_button',
} as const;

/** @public */
export const ANALYTICS_CORE_EVENTS = { ...LEGACY_EVENTS, ...SCREEN_VIEW_EVENTS, ...TAPPING_EVENTS } as const;

/** @public */
export const WEBVIEW_EVENTS = {
  WEBVIEW_SESSION_START: 'web_view_session_started',
  WEBVIEW_SESSION_CLOSED: 'web_view_session_closed',
} as const;

/**
 * The functions module chooses among these by the state of a download.
 */
export const DOWNLOADS_EVENTS = {
  download_start: 'Downloads: started',
  download_success: 'Downloads: succeeded',
  download_error: 'Downloads: error',
  download_delete: 'Downloads: deleted',
} as const;

/**
 * These are property names inside an event. `ITEM_CUSTOM_PROPERTY` is a prefix: the key of an
 * extension is appended without a separator, so `free` becomes `custom_propertyfree`.
 */
export const ANALYTICS_ENTRY_EVENTS = {
  ITEM_TYPE: 'item_type',
  ITEM_TITLE: 'item_name',
  ITEM_ID: 'item_id',
  ITEM_LINK: 'item_link',
  ITEM_TARGET: 'item_target',
  ITEM_INDEX: 'item_number',
  ITEM_INDEX_IS_FREE: 'free_or_paid_video',
  ITEM_TIME_PLAYED: 'item_total_time_played',
  ITEM_PLAY_COMPLETED: 'completed',
  ITEM_CUSTOM_PROPERTY: 'custom_property',
} as const;

export const ANALYTICS_COMPONENT_EVENTS = {
  COMPONENT_ID: 'component_id',
  COMPONENT_TYPE: 'component_type',
  CELL_STYLE: 'cell_style',
  HEADER_TITLE: 'header_name',
  CONNECTED_SCREEN: 'connected_screen',
  COMPONENT_TARGET: 'component_target',
  COMPONENT_SOURCE: 'component_source',
  COMPONENT_SOURCE_TYPE: 'component_source_type',
  ITEM_LIMIT: 'item_limit',
} as const;

/**
 * `generalEvents` fills properties of the launch event under these names; the configuration id is
 * reported as `layout_id`.
 */
export const ANALYTICS_LAUNCH_EVENTS = {
  VERSION_NAME: 'version_name',
  BUNDLE_VERSION: 'bundle_version',
  BUILD_VERSION: 'build_version',
  RIVERS_CONFIGURATION_ID: 'layout_id',
  UUID: 'uuid',
} as const;

export const APPLICATION_EVENTS = {
  APPLICATION_VERSION: 'application_version',
  APPLICATION_NAME: 'application_name',
} as const;
