/*
 * Builds cartoon animals as strings of SVG markup and sets two of them in round pictures. `friend`
 * turns a look into layered shapes centred on x = 0, and `scene` scales and moves that group onto
 * a coloured circle. Later shapes cover earlier ones, so the order of each list is the drawing
 * order, and the trouble markup comes last to lie on top.
 */
import { svgImage } from '../../host/views/svgImage';

interface Look {
  readonly fur: string;
  readonly light: string;
  /**
   * `size` is the radius of the outer ear. The inner ear gets 0.6 of it, so a size of 25 gives an
   * inner radius of 15.
   */
  readonly ear: { readonly size: number; readonly colour: string };
}

const INK = '#2b2a3a';
export const mouse: Look = { fur: '#9aa3bd', light: '#e9ecf5', ear: { size: 38, colour: '#f7b9c4' } };
const bear: Look = { fur: '#a8693f', light: '#ecc99b', ear: { size: 25, colour: '#ecc99b' } };

const circle = (x: number, y: number, radius: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`;
/**
 * `width` and `height` are radii, so 58 by 60 covers 116 by 120 units.
 */
const ellipse = (x: number, y: number, width: number, height: number, colour: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${colour}"/>`;
const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" fill="none"/>`;

/** A waving friend. Its feet are at y = 0. */
export const friend = ({ fur, light, ear }: Look): string =>
  [
    line('M-48 -70 Q-82 -62 -74 -36', fur, 22),
    line('M48 -74 Q84 -88 86 -118', fur, 22),
    ...[-1, 1].map((side) => ellipse(side * 30, -6, 28, 13, fur)),
    ellipse(0, -62, 58, 60, fur),
    ellipse(0, -50, 37, 42, light),
    ...[-56, 56].map((x) => circle(x, -212, ear.size, fur) + circle(x, -212, ear.size * 0.6, ear.colour)),
    ellipse(0, -158, 76, 68, fur),
    ellipse(0, -134, 32, 24, light),
    ...[-30, 30].map((x) => circle(x, -166, 9, INK) + circle(x + 3, -169, 3, '#fff')),
    ellipse(0, -146, 10, 7, INK),
    line('M-14 -134 Q-7 -123 0 -134 Q7 -123 14 -134', INK, 4),
  ].join('');

/** A friend in a round window. `trouble` draws the problem beside it. */
const scene = (ground: string, look: Look, trouble: string): string =>
  svgImage(
    '0 0 660 660',
    `${circle(330, 330, 300, ground)}<g transform="translate(330 575) scale(1.55)">${friend(look)}</g>${trouble}`,
  );

/**
 * Uses the coordinates of the 660 by 660 canvas, because `scene` adds it outside the scaled group.
 */
const pulledPlug = `${line('M493 398 Q500 560 350 590 T120 560', '#ffd166', 16)}<g fill="#fff"><rect x="462" y="330" width="62" height="70" rx="14"/><rect x="472" y="294" width="12" height="40" rx="5"/><rect x="502" y="294" width="12" height="40" rx="5"/></g>`;
/**
 * The shift applies before the turn: it brings the middle of the strip from (402, 250) to (374,
 * 222), so the strip turns almost on the spot.
 */
const plaster = `<g transform="rotate(-14 372 222) translate(-28 -28)"><rect x="350" y="232" width="104" height="36" rx="18" fill="#ffe3c2"/><rect x="384" y="232" width="36" height="36" fill="#f4c594"/></g>`;

export const pictures = {
  offline: scene('#4c6ef5', mouse, pulledPlug),
  error: scene('#7c5cd6', bear, plaster),
};
