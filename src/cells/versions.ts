/**
 * The version that `televisionCell` passes on when it generates a manifest.
 */
export const VERSION = '6.0.1-rc.4';
