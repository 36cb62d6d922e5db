/** Flips an icon that points in a direction, for right-to-left languages. */
export const MIRRORED = { transform: [{ scaleX: -1 }] };
