/** Code that can be fetched ahead of need; completes in any case. */
export interface Preloading {
  preload(): Promise<void>;
}

interface LateModule<T> extends Preloading {
  /** What came, once it is there. */
  current(): T | undefined;
  /** Asks for the code, if it isn't there yet. A lost network is an error; the next call asks again. */
  load(): Promise<T>;
}

/** Code that stays out of the first script and arrives when it is asked for. */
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
