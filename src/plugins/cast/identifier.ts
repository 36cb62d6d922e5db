/**
 * Holds the cast plugin's identifier, shared by its registration and its manifest.
 */
export const CAST_ACTION = 'lumeno-chromecast-action';
