import type { HostEvents } from '../contract';

/** The page's own event target carries what app and host tell each other, so that the page around them can join in. */
export const events: HostEvents = {
  addListener: <Payload>(name: string, listener: (payload: Payload) => void) => {
    const hear = (event: Event) => listener((event as CustomEvent<Payload>).detail);
    globalThis.addEventListener(name, hear);
    return () => globalThis.removeEventListener(name, hear);
  },
};

export const announce = (name: string, detail: unknown): void =>
  void globalThis.dispatchEvent(new CustomEvent(name, { detail }));
