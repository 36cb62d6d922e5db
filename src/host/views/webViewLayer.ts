import { hostPlatform } from '../device/platform';

/** Android draws a page smoothly through a hardware layer only since then. */
const LEAST_API_LEVEL_FOR_LAYER = 31;

export const androidLayerType =
  (hostPlatform.androidApiLevel ?? 0) >= LEAST_API_LEVEL_FOR_LAYER ? 'hardware' : 'none';
