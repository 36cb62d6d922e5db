import { svgImage } from '../../../host/views/svgImage';

const icon = (drawing: string): string => svgImage('0 0 44 44', `<g fill="none">${drawing}</g>`);

/** A white icon on a dark disc, so that it is visible on any picture. */
const onDisc = (drawing: string): string =>
  icon(`<circle cx="22" cy="22" r="15" fill="#000" fill-opacity=".55"/>${drawing}`);

const PADLOCK = '<rect x="15.5" y="20.5" width="13" height="9.5" rx="2" fill="#fff"/>';
const HEART =
  'M22 30.2l-1.2-1.1C16.4 25.1 13.6 22.5 13.6 19.3c0-2.6 2-4.6 4.6-4.6 1.5 0 2.9.7 3.8 1.8.9-1.1 2.3-1.8 3.8-1.8 2.6 0 4.6 2 4.6 4.6 0 3.2-2.8 5.8-7.2 9.8z';
const stroke = (path: string): string =>
  `<path d="${path}" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The default icons of a cell style. */
export const icons = {
  locked: onDisc(PADLOCK + stroke('M18 20.5v-3a4 4 0 0 1 8 0v3')),
  unlocked: onDisc(PADLOCK + stroke('M18 20.5v-5a4 4 0 0 1 7.6-1.7')),
  favourite: onDisc(`<path d="${HEART}" fill="#ff5a6e"/>`),
  notFavourite: onDisc(stroke(HEART)),
  arrow: icon(stroke('M17 11l11 11-11 11').replace('stroke-width="2"', 'stroke-width="4"')),
};
