/**
 * Resolves with the task's result, or with undefined if the task takes longer. The task itself continues. Rejects if
 * the task fails in time.
 */
export function within<T>(milliseconds: number, task: Promise<T>): Promise<T | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    task.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
