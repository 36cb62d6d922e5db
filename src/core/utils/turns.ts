/** Creates a queue. Each task starts when the previous task has ended, even if the previous task failed. */
export function turns() {
  let lastTask: Promise<unknown> = Promise.resolve();

  return <T>(task: () => Promise<T>): Promise<T> => {
    const result = lastTask.then(task);
    lastTask = result.catch(() => undefined);
    return result;
  };
}
