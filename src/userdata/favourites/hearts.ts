/*
 * Draws the heart pictures that the manifest offers as default button assets. One path supplies
 * each heart; the variants differ in fill, outline, size and whether a disc lies behind.
 */
import { svgImage } from '../../host/views/svgImage';

const HEART = 'M12 20S4 14.5 4 9a4 4 0 0 1 8-1.5A4 4 0 0 1 20 9c0 5.5-8 11-8 11Z';
const PINK = '#ff4f7b';
const NIGHT = '#1d2333';

/**
 * Scales around the centre of the 24 by 24 box, then places that centre at (12, 12.5). The outline
 * scales too: at 0.7 its width of 2 becomes 1.4.
 */
const heart = (fill: string, stroke: string, scale = 0.95) =>
  `<path d="${HEART}" fill="${fill}" stroke="${stroke}" stroke-width="2" stroke-linejoin="round" transform="translate(12 12.5) scale(${scale}) translate(-12 -12)"/>`;
const plain = (fill: string, stroke: string) => svgImage('0 0 24 24', heart(fill, stroke));
const onDisc = (ground: string, fill: string, stroke: string) =>
  svgImage('0 0 24 24', `<circle cx="12" cy="12" r="12" fill="${ground}"/>${heart(fill, stroke, 0.7)}`);

export const hearts = {
  disc: onDisc('#fff', 'none', PINK),
  discActive: onDisc(PINK, '#fff', '#fff'),
  plain: plain('none', PINK),
  plainActive: plain(PINK, PINK),
  tv: plain('none', '#fff'),
  tvFocus: plain('none', NIGHT),
  tvActive: plain(PINK, PINK),
  tvFocusActive: plain(PINK, NIGHT),
};
