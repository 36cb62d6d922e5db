import { svgImage } from '../../../host/views/svgImage';

/** Drawn with room around it, so that its button is large enough for a finger. */
export const assets = {
  close: svgImage(
    '0 0 132 132',
    '<path d="M46 46 86 86M86 46 46 86" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round"/>',
  ),
};
