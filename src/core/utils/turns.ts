/** Makes a queue: each task begins when those before it have ended, however they ended. */
export function turns() {
  let lastTask: Promise<unknown> = Promise.resolve();

  return <T>(task: () => Promise<T>): Promise<T> => {
    const result = lastTask.then(task);
    lastTask = result.catch(() => undefined);
    return result;
  };
}
