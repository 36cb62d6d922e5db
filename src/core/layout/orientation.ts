import { LUMENO_EVENTS, sendLumenoEvent } from '../bridge/lumenoManager';

/** The names by which configurations and hosts call an orientation. */
export const ORIENTATIONS = {
  portrait: 'portrait',
  portraitUpsideDown: 'portraitUpsideDown',
  landscapeLeft: 'landscapeLeft',
  landscapeRight: 'landscapeRight',
  landscapeSensor: 'landscapeSensor',
  allButUpsideDown: 'allButUpsideDown',
  all: 'all',
  unknown: 'unknown',
} as const;
export type OrientationName = keyof typeof ORIENTATIONS;

export const getOrientation = (name: unknown): OrientationName | undefined =>
  typeof name === 'string' && Object.hasOwn(ORIENTATIONS, name) ? (name as OrientationName) : undefined;

/** Asks the host to allow only this orientation while the current screen shows. */
export const allowedOrientationsForScreen = (orientation: OrientationName): void =>
  sendLumenoEvent(LUMENO_EVENTS.ALLOWED_ORIENTATIONS_FOR_SCREEN, { orientation });

export const releaseOrientationsForScreen = (): void =>
  sendLumenoEvent(LUMENO_EVENTS.RELEASE_ORIENTATIONS_FOR_SCREEN);
