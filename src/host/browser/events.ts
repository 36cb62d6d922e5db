import type { HostEvents } from '../contract';

/** The app and the host exchange events through `window`, so that other scripts in the page can take part. */
export const events: HostEvents = {
  addListener: <Payload>(name: string, listener: (payload: Payload) => void) => {
    const hear = (event: Event) => listener((event as CustomEvent<Payload>).detail);
    globalThis.addEventListener(name, hear);
    return () => globalThis.removeEventListener(name, hear);
  },
};

export const announce = (name: string, detail: unknown): void =>
  void globalThis.dispatchEvent(new CustomEvent(name, { detail }));
