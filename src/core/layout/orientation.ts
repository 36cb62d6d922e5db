import { Dimensions } from 'react-native';
import { LUMENO_EVENTS, sendLumenoEvent } from '../bridge/lumenoManager';
import { orientationOf } from '../utils/deviceShape';
import { isTV } from '../utils/platform';

/** The names of orientations in configurations and hosts. */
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

/** If the window turns within this time after the app asked for an orientation, the app caused the turn. */
const REQUEST_TAKES = 1000;
let lastRequest = Number.NEGATIVE_INFINITY;

/**
 * The orientation that the app last asked the host to allow, or undefined after a release. Phones start in
 * portrait.
 */
let allowed: OrientationName | undefined = 'portrait';

export const isAllowedOrientation = (orientation: OrientationName): boolean => orientation === allowed;

/** Asks the host to allow only this orientation while the current screen shows. */
export function allowedOrientationsForScreen(orientation: OrientationName): void {
  lastRequest = Date.now();
  allowed = orientation;
  if (!isTV()) sendLumenoEvent(LUMENO_EVENTS.ALLOWED_ORIENTATIONS_FOR_SCREEN, { orientation });
}

export function releaseOrientationsForScreen(): void {
  allowed = undefined;
  if (!isTV()) sendLumenoEvent(LUMENO_EVENTS.RELEASE_ORIENTATIONS_FOR_SCREEN);
}

/**
 * Lets the app turn with the device. The returned function restores the earlier orientation, unless a screen
 * has asked for another one in between.
 */
export function turnFreely(): () => void {
  const before = allowed;
  releaseOrientationsForScreen();
  return () => {
    if (before && !allowed) allowedOrientationsForScreen(before);
  };
}

export interface OrientationChange {
  readonly fromOrientation: OrientationName;
  readonly toOrientation: OrientationName;
  /** True if the user turned the device, false if the app asked for the change. */
  readonly physicalChange: boolean;
}

const PORTRAIT_LIKE: readonly OrientationName[] = ['portrait', 'portraitUpsideDown'];
const LANDSCAPE_LIKE: readonly OrientationName[] = ['landscapeLeft', 'landscapeRight', 'landscapeSensor'];

type Turn = Pick<OrientationChange, 'fromOrientation' | 'toOrientation'>;

export const orientationWasChangedFromLandscapeToPortrait = ({ fromOrientation, toOrientation }: Turn) =>
  !PORTRAIT_LIKE.includes(fromOrientation) && PORTRAIT_LIKE.includes(toOrientation);

export const orientationWasChangedFromPortraitToLandscape = ({ fromOrientation, toOrientation }: Turn) =>
  !LANDSCAPE_LIKE.includes(fromOrientation) && LANDSCAPE_LIKE.includes(toOrientation);

const wasAskedFor = (orientation: OrientationName): boolean =>
  Date.now() - lastRequest <= REQUEST_TAKES &&
  [PORTRAIT_LIKE, LANDSCAPE_LIKE].some(
    (alike) => alike.includes(orientation) && alike.includes(allowed ?? 'all'),
  );

/** Watches the shape of the window: the window turns with the device, unless the host prevents it. */
export function addOrientationChangeListener(listener: (change: OrientationChange) => void) {
  let fromOrientation = currentOrientation();
  return Dimensions.addEventListener('change', () => {
    const toOrientation = currentOrientation();
    if (toOrientation === fromOrientation) return;
    const physicalChange = !wasAskedFor(toOrientation);
    listener({ fromOrientation, toOrientation, physicalChange });
    fromOrientation = toOrientation;
  });
}

export const removeOrientationChangeListener = (
  handle: ReturnType<typeof addOrientationChangeListener>,
): void => handle.remove();

export const currentOrientation = (): OrientationName =>
  orientationOf(Dimensions.get('window')) === 'landscape' ? 'landscapeSensor' : 'portrait';
