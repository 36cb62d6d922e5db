import { events } from './events';

interface LumenoEvent {
  readonly name: string;
  readonly payload: { readonly orientation?: string };
}

/** The host's orientation names, in the browser's words. */
const LOCKS: Readonly<Record<string, string>> = {
  portrait: 'portrait-primary',
  portraitUpsideDown: 'portrait-secondary',
  landscapeLeft: 'landscape-secondary',
  landscapeRight: 'landscape-primary',
  landscapeSensor: 'landscape',
};

/** Follows the app's wishes where the browser lets a page turn the screen: on phones, in full screen. */
export function followOrientations(): void {
  const orientation = globalThis.screen?.orientation as
    | (ScreenOrientation & { lock?(lock: string): Promise<void> })
    | undefined;

  events.addListener<LumenoEvent>('lumenoEvent', ({ name, payload }) => {
    if (name === 'releaseOrientationsForScreen') orientation?.unlock();
    if (name === 'allowedOrientationsForScreen')
      orientation?.lock?.(LOCKS[payload.orientation ?? ''] ?? 'any').catch(() => undefined);
  });
}
