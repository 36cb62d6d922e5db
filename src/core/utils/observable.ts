/** Notifies listeners of a change. Listeners get no data, and read the new state themselves. */
export interface Signal {
  send(): void;
  subscribe(listener: () => void): () => void;
}

export function signal(): Signal {
  const listeners = new Set<() => void>();

  return {
    send() {
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** A value whose listeners are called when it changes. */
export interface Observable<T> extends Pick<Signal, 'subscribe'> {
  get(): T;
  set(value: T): void;
}

export function observable<T>(initial: T): Observable<T> {
  const { send, subscribe } = signal();
  let current = initial;

  return {
    get: () => current,
    set(value) {
      if (Object.is(value, current)) return;
      current = value;
      send();
    },
    subscribe,
  };
}
