import { events } from './events';

interface LumenoEvent {
  readonly name: string;
  readonly payload: { readonly orientation?: string };
}

/** The browser's name for each orientation of the app. */
const LOCKS: Readonly<Record<string, string>> = {
  portrait: 'portrait-primary',
  portraitUpsideDown: 'portrait-secondary',
  landscapeLeft: 'landscape-secondary',
  landscapeRight: 'landscape-primary',
  landscapeSensor: 'landscape',
};

/** Locks the screen's orientation as the app requests. Browsers allow this only on phones, in full screen. */
export function followOrientations(): void {
  const orientation = globalThis.screen?.orientation as
    | { lock?(lock: string): Promise<void>; unlock?(): void }
    | undefined;

  events.addListener<LumenoEvent>('lumenoEvent', ({ name, payload }) => {
    if (name === 'releaseOrientationsForScreen') orientation?.unlock?.();
    if (name === 'allowedOrientationsForScreen')
      orientation?.lock?.(LOCKS[payload.orientation ?? ''] ?? 'any').catch(() => undefined);
  });
}
