// biome-ignore lint/suspicious/noExplicitAny: each event name has arguments of its own
export type EventHandler = (...args: any[]) => unknown;

/** An event hub. Subscriptions chain; every handler gets, after the event's arguments, a function that releases it. */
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
