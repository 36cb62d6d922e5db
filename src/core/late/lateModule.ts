/** Code that can be fetched before it is needed. The promise resolves even if fetching fails. */
export interface Preloading {
  preload(): Promise<void>;
}

interface LateModule<T> extends Preloading {
  /** The code, or undefined while it has not arrived. */
  current(): T | undefined;
  /**
   * Fetches the code, unless it has arrived already. Without a network the promise rejects, and the next call
   * tries again.
   */
  load(): Promise<T>;
}

/** Code that is not part of the first script, and is fetched when it is needed. */
export function lateModule<T>(fetchCode: () => Promise<T>): LateModule<T> {
  let arrived: T | undefined;
  let underWay: Promise<T> | undefined;

  const load = () => {
    underWay ??= fetchCode().then(
      (code) => {
        arrived = code;
        return code;
      },
      (error) => {
        underWay = undefined;
        throw error;
      },
    );
    return underWay;
  };
  const done = () => undefined;
  return { current: () => arrived, load, preload: () => load().then(done, done) };
}
