import { svgImage } from '../../../host/views/svgImage';

/** The cross has empty space around it, so that the button is large enough for a finger. */
export const assets = {
  close: svgImage(
    '0 0 132 132',
    '<path d="M46 46 86 86M86 46 46 86" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round"/>',
  ),
};
