/*
 * Builds the built-in icons as SVG images when the module loads. Small helpers turn path data into
 * strokes, filled shapes or bars, and `icon` places the joined fragments on a 40 by 40 canvas.
 * Shapes with several variants are kept as fragments, so a variant differs only in scale,
 * mirroring or colour.
 */
import { svgImage } from '../../../host/views/svgImage';

const FONT = 'font-family="Nunito, Arial, sans-serif" font-weight="800" text-anchor="middle" fill="#fff"';

/**
 * Scales about the centre (20, 20), so a smaller icon stays centred: at 0.8, x = 10 moves to 20 -
 * 10 * 0.8 = 12.
 */
const icon = (drawing: string, scale = 1): string =>
  svgImage('0 0 40 40', `<g transform="translate(20 20) scale(${scale}) translate(-20 -20)">${drawing}</g>`);
const line = (path: string, width = 2.6, colour = '#fff'): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * The stroke rounds the corners and grows the shape by half of `edge` on each side, 1.8 for an
 * edge of 3.6.
 */
const solid = (path: string, edge: number): string =>
  `<path d="${path}" fill="#fff" stroke="#fff" stroke-width="${edge}" stroke-linejoin="round"/>`;
const bar = (x: number, y: number, width: number, height: number, radius: number): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="#fff"/>`;

const play = solid('M14.5 10L30 20L14.5 30Z', 3.6);
const pause = bar(10.5, 8, 7, 24, 2.6) + bar(22.5, 8, 7, 24, 2.6);
const stop = bar(10, 10, 20, 20, 4);
const close = line('M12.5 12.5L27.5 27.5M27.5 12.5L12.5 27.5');

/**
 * An open ring whose head points left, for rewinding. `forward` mirrors it by x to 40 - x and
 * keeps the digits outside the mirrored group, so they stay readable.
 */
const arrow = line('M20 10A11 11 0 1 1 10.47 15.5') + solid('M20.6 6L20.6 14L14.6 10Z', 1.4);
const seconds = `<text x="20" y="24.8" font-size="10.5" ${FONT}>10</text>`;

const padlock = (colour: string, shackle: string): string =>
  `<rect x="12" y="18.5" width="16" height="12.5" rx="3.4" fill="${colour}"/>${line(shackle, 2.6, colour)}`;
/**
 * This shackle comes down to the body on both sides; the open one ends in the air on the right.
 */
const closed = padlock('#fff', 'M15.2 18.5V14.6a4.8 4.8 0 0 1 9.6 0V18.5');
const open = padlock('#1d2333', 'M15.2 18.5V12.6a4.8 4.8 0 0 1 9.4-1.4');

/** The built-in icons. The configuration can replace an icon by a setting with the same name. */
export const icons = {
  play: icon(play),
  pause: icon(pause),
  stop: icon(stop),
  rewind: icon(arrow + seconds),
  forward: icon(`<g transform="translate(40 0) scale(-1 1)">${arrow}</g>${seconds}`),
  play_mini: icon(play, 0.8),
  pause_mini: icon(pause, 0.8),
  stop_mini: icon(stop, 0.8),
  close: icon(close),
  close_mini: icon(close, 0.9),
  subtitle_on: icon(
    line(
      'M12 11H28a3 3 0 0 1 3 3V24a3 3 0 0 1-3 3H19.5L15 31V27H12a3 3 0 0 1-3-3V14a3 3 0 0 1 3-3ZM14 17H18M22 17H26M14 21.6H22M26 21.6H26.2',
    ),
  ),
  down: icon(line('M11.5 16L20 24.5L28.5 16', 3)),
  maximize: icon(line('M23 11H29V17M29 11L22.5 17.5M17 29H11V23M11 29L17.5 22.5')),
  minimize: icon(line('M29 17.5H22.5V11M22.5 17.5L29.5 10.5M11 22.5H17.5V29M17.5 22.5L10.5 29.5')),
  lock: icon(closed),
  locked: icon(closed, 0.9),
  unlock: icon(open, 0.9),
  checkmark: icon(line('M12.5 20.5L18 26L28 14.5', 3)),
  live: svgImage(
    '0 0 38 20',
    `<rect width="38" height="20" rx="6" fill="#e5344b"/><text x="19" y="14.2" font-size="11.5" letter-spacing=".6" ${FONT}>LIVE</text>`,
  ),
};
