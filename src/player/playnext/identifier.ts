/**
 * The plugin's identifier, shared by its registration and its manifest.
 */
export const IDENTIFIER = 'LumenoPlayNextOverlay';
