/** The handler that stood before still decides what becomes of the app. */
export function addUncaughtErrorListener(listener: (error: unknown) => void): void {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    handle(error, isFatal);
  });
}
