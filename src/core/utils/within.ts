/** Resolves with the task's result, or with undefined if the task takes longer. The task itself continues. */
export function within<T>(milliseconds: number, task: Promise<T>): Promise<T | undefined> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    void task.then((result) => {
      clearTimeout(timer);
      resolve(result);
    });
  });
}
