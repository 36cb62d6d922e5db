/** The message types that are commands of a page. Any other type names an action that returns a result. */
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
  /** Sent back with the result, so that the page knows which call the result belongs to. */
  readonly meta?: unknown;
}
