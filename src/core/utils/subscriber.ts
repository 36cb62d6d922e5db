// biome-ignore lint/suspicious/noExplicitAny: every event has different arguments
export type EventHandler = (...args: any[]) => unknown;

/** Calls handlers by event name. The last argument of a handler is a function that removes the handler. */
export interface Subscriber {
  on(name: string, handler: EventHandler): Subscriber;
  removeHandler(name: string, handler: EventHandler): Subscriber;
  invokeHandler(name: string, ...args: unknown[]): Subscriber;
}

export function subscriber(): Subscriber {
  const handlers = new Map<string, readonly EventHandler[]>();
  const handlersOf = (name: string) => handlers.get(name) ?? [];

  const hub: Subscriber = {
    on(name, handler) {
      handlers.set(name, [...handlersOf(name), handler]);
      return hub;
    },
    removeHandler(name, handler) {
      handlers.set(
        name,
        handlersOf(name).filter((known) => known !== handler),
      );
      return hub;
    },
    invokeHandler(name, ...args) {
      for (const handler of handlersOf(name)) handler(...args, () => hub.removeHandler(name, handler));
      return hub;
    },
  };

  return hub;
}
