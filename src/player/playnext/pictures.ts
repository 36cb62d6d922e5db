/*
 * Holds the overlay's built-in pictures as inline SVG, which the manifest uses as default values
 * for its picture fields.
 */
import { svgImage } from '../../host/views/svgImage';

/**
 * Strokes a path without filling it. Coordinates must fit the 40 by 40 box, the size at which the
 * buttons are drawn.
 */
const glyph = (path: string) =>
  svgImage(
    '0 0 40 40',
    `<path d="${path}" fill="none" stroke="#fff" stroke-width="2.8" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

export const skipPicture = svgImage(
  '0 0 40 40',
  '<path d="M14 13L24 20L14 27Z" fill="#fff" stroke="#fff" stroke-width="2" stroke-linejoin="round"/><rect x="25.5" y="12" width="2.8" height="16" rx="1.2" fill="#fff"/>',
);
export const closePicture = glyph('M12.5 12.5L27.5 27.5M27.5 12.5L12.5 27.5');
export const minimisePicture = glyph('M11.5 16L20 24.5L28.5 16');

/** Darkens the next item's picture, so that the button on it is visible. */
export const thumbnailShade = svgImage(
  '0 0 960 540',
  '<rect width="960" height="540" fill="#000" opacity=".35"/>',
);
