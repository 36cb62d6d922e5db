/** The previous handler still runs after the listener, and decides whether the app closes. */
export function addUncaughtErrorListener(listener: (error: unknown) => void): void {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    handle(error, isFatal);
  });
}
