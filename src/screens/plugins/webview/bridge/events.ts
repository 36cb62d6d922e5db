/** The commands of a page that the app acts upon itself; any other names an action. */
const JS_BRIDGE_EVENTS = {
  DISMISS_HOOK: 'DISMISS_HOOK',
  CLOSE_WEBVIEW: 'CLOSE_WEBVIEW',
  NAVIGATE_TO_SCREEN: 'NAVIGATE_TO_SCREEN',
  NAVIGATE_TO_ENTRY: 'NAVIGATE_TO_ENTRY',
  OPEN_URL_SCHEME: 'OPEN_URL_SCHEME',
} as const;
export type JsBridgeEvent = keyof typeof JS_BRIDGE_EVENTS;

export interface JsBridgeMessage {
  readonly type?: string;
  readonly payload?: unknown;
  /** By which the page knows the answer. */
  readonly meta?: unknown;
}
