/** The task's result, or nothing once that time has passed. The task runs on. */
export function within<T>(milliseconds: number, task: Promise<T>): Promise<T | undefined> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    void task.then((result) => {
      clearTimeout(timer);
      resolve(result);
    });
  });
}
