/**
 * Reports the page's uncaught errors and unhandled rejections to the listener, with the message in
 * place of a missing error.
 */
export function addUncaughtErrorListener(listener: (error: unknown) => void): void {
  globalThis.addEventListener?.('error', ({ error, message }) => listener(error ?? message));
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => listener(reason));
}
