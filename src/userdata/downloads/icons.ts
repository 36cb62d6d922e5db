/*
 * Builds the download button's icons as SVG images from short path fragments, so that one set of
 * drawings serves every colour.
 */
import { svgImage } from '../../host/views/svgImage';

const RING = '<circle cx="22" cy="22" r="10"/>';
/**
 * The fragments carry no colour or line width of their own. They inherit both from the group in
 * `draw`, and their coordinates assume its 44 by 44 view box, with the centre at 22.
 */
const drawings = {
  download: `${RING}<path d="M22 16.5v10M18 23l4 4 4-4"/>`,
  processing: '<path d="M22 12a10 10 0 1 1-10 10"/>',
  completed: `${RING}<path d="M17.5 22.5l3.2 3.2 6-7"/>`,
  error: `${RING}<path d="M22 17v6M22 26.8v.2"/>`,
  expired: `${RING}<path d="M22 16.5V22l3.5 2.5"/>`,
};

/** The icons of the download button, in the given colour. */
export const iconsIn = (colour: string) => {
  const draw = (drawing: string) =>
    svgImage(
      '0 0 44 44',
      `<g fill="none" stroke="${colour}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${drawing}</g>`,
    );
  // All five images are built again on each call.
  return {
    download: draw(drawings.download),
    processing: draw(drawings.processing),
    completed: draw(drawings.completed),
    error: draw(drawings.error),
    expired: draw(drawings.expired),
  };
};
