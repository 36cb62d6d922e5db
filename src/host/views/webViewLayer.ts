import { hostPlatform } from '../device/platform';

/** In older versions of Android, a hardware layer does not make web pages smoother. */
const LEAST_API_LEVEL_FOR_LAYER = 31;

export const androidLayerType =
  (hostPlatform.androidApiLevel ?? 0) >= LEAST_API_LEVEL_FOR_LAYER ? 'hardware' : 'none';
