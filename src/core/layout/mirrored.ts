/** For what points somewhere, where the app runs from the right. */
export const MIRRORED = { transform: [{ scaleX: -1 }] };
