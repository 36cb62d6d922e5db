// Draws the player's built-in icons and writes them, as PNG pictures in text form, to its icon table.
import { writePictureTable } from './pictureTable.mjs';

/** A button is at most 64 points high; phones draw a point with up to three dots. */
const SIZE = { width: 144, height: 144 };

/**
 * Coordinates are those of a 40 by 40 drawing. At 144 pixels one unit is 3.6 pixels, so the usual
 * stroke of 2.6 units is about 9 pixels wide.
 */
const line = (d, width = 2.6) =>
  `<path d="${d}" fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const bar = (x, y, width, height, radius) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="#fff"/>`;
/**
 * Moves the centre to the origin, scales and moves back, so the icon stays centred: at 0.8 the
 * point (10, 10) goes to (12, 12). Strokes get thinner as well.
 */
const scaled = (scale, drawing) =>
  `<g transform="translate(20 20) scale(${scale}) translate(-20 -20)">${drawing}</g>`;

/**
 * The outline in the same white rounds the corners and adds 1.8 units on each side.
 */
const play =
  '<path d="M14.5 10 L30 20 L14.5 30 Z" fill="#fff" stroke="#fff" stroke-width="3.6" stroke-linejoin="round"/>';
/**
 * The bars reach from 10.5 to 17.5 and from 22.5 to 29.5, evenly about the centre at 20.
 */
const pause = bar(10.5, 8, 7, 24, 2.6) + bar(22.5, 8, 7, 24, 2.6);
const stop = bar(10, 10, 20, 20, 4);
const close = line('M12.5 12.5 L27.5 27.5 M27.5 12.5 L12.5 27.5');

/** A round arrow about the seconds of one step. */
const step = (mirrored) => `
  <g ${mirrored ? 'transform="translate(40 0) scale(-1 1)"' : ''}>
    ${line('M20 10 A 11 11 0 1 1 10.47 15.5')}
    <path d="M20.6 6 L20.6 14 L14.6 10 Z" fill="#fff" stroke="#fff" stroke-width="1.4" stroke-linejoin="round"/>
  </g>
  <text x="20" y="24.8" fill="#fff" font-family="Nunito, Arial, sans-serif" font-weight="800" font-size="10.5"
    text-anchor="middle">10</text>`;

const padlock = (colour, shackle) => `
  <rect x="12" y="18.5" width="16" height="12.5" rx="3.4" fill="${colour}"/>
  <path d="${shackle}" fill="none" stroke="${colour}" stroke-width="2.6" stroke-linecap="round"/>`;
/**
 * Both ends meet the top edge of the padlock's body, at 18.5.
 */
const CLOSED = 'M15.2 18.5 V14.6 a4.8 4.8 0 0 1 9.6 0 V18.5';
/**
 * The right end stops at 12.6 - 1.4 = 11.2, well above the body at 18.5, so the shackle looks
 * open.
 */
const OPEN = 'M15.2 18.5 V12.6 a4.8 4.8 0 0 1 9.4 -1.4';

/**
 * The keys become the names of the pictures. Rewind and forward differ only in the arrow's
 * direction: the digits stand outside the mirrored group and stay readable.
 */
const drawings = {
  play,
  pause,
  stop,
  rewind: step(false),
  forward: step(true),
  play_mini: scaled(0.8, play),
  pause_mini: scaled(0.8, pause),
  stop_mini: scaled(0.8, stop),
  close,
  close_mini: scaled(0.9, close),
  subtitle_on: `${line('M12 11 H28 a3 3 0 0 1 3 3 V24 a3 3 0 0 1 -3 3 H19.5 L15 31 V27 H12 a3 3 0 0 1 -3 -3 V14 a3 3 0 0 1 3 -3 Z')}
    ${line('M14 17 H18 M22 17 H26 M14 21.6 H22 M26 21.6 H26.2')}`,
  down: line('M11.5 16 L20 24.5 L28.5 16', 3),
  maximize: line('M23 11 H29 V17 M29 11 L22.5 17.5 M17 29 H11 V23 M11 29 L17.5 22.5'),
  minimize: line('M29 17.5 H22.5 V11 M22.5 17.5 L29.5 10.5 M11 22.5 H17.5 V29 M17.5 22.5 L10.5 29.5'),
  lock: padlock('#fff', CLOSED),
  locked: scaled(0.9, padlock('#fff', CLOSED)),
  unlock: scaled(0.9, padlock('#1d2333', OPEN)),
  checkmark: line('M12.5 20.5 L18 26 L28 14.5', 3),
};

/**
 * Not square, so it brings its own size: 38 by 20 units at 3 pixels each give 114 by 60.
 */
const live = {
  name: 'live',
  width: 114,
  height: 60,
  svg: `<svg viewBox="0 0 38 20"><rect width="38" height="20" rx="6" fill="#e5344b"/>
    <text x="19" y="14.2" fill="#fff" font-family="Nunito, Arial, sans-serif" font-weight="800" font-size="11.5"
      letter-spacing="0.6" text-anchor="middle">LIVE</text></svg>`,
};

await writePictureTable({
  file: 'src/player/controls/mobile/icons.ts',
  script: 'scripts/draw-player-icons.mjs',
  constant: 'icons',
  drawings: [
    ...Object.entries(drawings).map(([name, drawing]) => ({
      name,
      ...SIZE,
      svg: `<svg viewBox="0 0 40 40">${drawing}</svg>`,
    })),
    live,
  ],
});
