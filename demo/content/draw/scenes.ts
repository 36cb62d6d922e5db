/*
 * Builds scenes as strings of SVG elements. Small helpers return single shapes, the scenes table
 * joins them into a ground for each place, and drawScene puts sky, stars, sun, ground and shade on
 * top of each other. The table is filled once, when the module loads, so the helper constants it
 * calls must stand above it. Nothing is random: the same scene and hour give the same string. The
 * result has no svg element around it, which the caller must add.
 */
import type { Scene } from '../types';

/**
 * The coordinates of the scenes are plain numbers made for 640 by 360. A change here stretches the
 * sky, the shade and the full-width strips, but leaves houses, trees and hills where they are.
 */
export const WIDTH = 640;
export const HEIGHT = 360;

/** The light at one time of day. Every scene can be drawn at every hour. */
export interface Hour {
  /**
   * Ignored by a scene that has a sky of its own.
   */
  readonly sky: readonly [top: string, bottom: string];
  /**
   * Any SVG paint. The films pass 'none', which leaves both discs of the sun unpainted.
   */
  readonly sun: string;
  readonly stars: boolean;
  /** The opacity of a dark layer over the ground, from 0 to 1. It makes the ground as dark as the sky. */
  readonly shade: number;
}

/**
 * The films take the first entry, so that one sets their daylight, and the list must not be empty.
 */
export const hours: readonly Hour[] = [
  { sky: ['#7fd0f5', '#e4f7ff'], sun: '#fff3b0', stars: false, shade: 0 },
  { sky: ['#ffb27d', '#ffe9c7'], sun: '#fff0c2', stars: false, shade: 0.06 },
  { sky: ['#2c3a78', '#8c7fc4'], sun: '#fdf6d8', stars: true, shade: 0.3 },
  { sky: ['#f49ac2', '#ffe3ec'], sun: '#fff6e0', stars: false, shade: 0.04 },
  { sky: ['#4f63b6', '#f6a6a1'], sun: '#ffe3b3', stars: true, shade: 0.18 },
];

/**
 * The order of the layers matters, because SVG paints later elements over earlier ones: stars and
 * sun lie behind the hills, and the shade covers everything. The gradient ids "sky" and "shade"
 * are fixed, so two scenes in one SVG document would share them.
 */
export function drawScene(scene: Scene, hour: Hour): string {
  const { sky, ground } = scenes[scene];
  // Only the sky is replaced here. A scene with its own sky still gets the shade of the hour, and
  // space also keeps the sun of the hour.
  const [top, bottom] = sky ?? hour.sky;
  // The shade is clear down to 35% of the height (y 126) and full from 70% (y 252). Its strength
  // is then multiplied by the hour's shade, so with 0.3 the foreground gets a layer of 30% and the
  // upper sky none. Space has stars at any hour, and the reef never has a sun.
  return `
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
    ${hour.stars || scene === 'space' ? scatter(26, 190, (x, y, size) => dot(x, y, 1 + size * 2, '#fff')) : ''}
    ${scene === 'reef' ? '' : `${dot(520, 84, 58, hour.sun, 0.25)}${dot(520, 84, 40, hour.sun)}`}
    ${ground}
    <linearGradient id="shade" x2="0" y2="1"><stop offset=".35" stop-color="#1c2454" stop-opacity="0"/><stop offset=".7" stop-color="#1c2454"/></linearGradient>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#shade)" opacity="${hour.shade}"/>`;
}

interface Place {
  /**
   * SVG elements in painting order, the farthest first.
   */
  readonly ground: string;
  /** Replaces the sky of the hour, for scenes in space and under water. */
  readonly sky?: readonly [top: string, bottom: string];
}

/**
 * The position is the centre and the size is the radius. One decimal keeps the computed sizes
 * short.
 */
const dot = (x: number, y: number, size: number, colour: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${size.toFixed(1)}" fill="${colour}" opacity="${opacity}"/>`;

/**
 * Width and height are radii, measured from the centre: a hill at y 350 with height 120 has its
 * top at 230 and is twice as wide as its width says.
 */
const hill = (x: number, y: number, width: number, height: number, colour: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${colour}"/>`;

/**
 * Unlike dot and hill, this one starts from the top left corner.
 */
const block = (x: number, y: number, width: number, height: number, colour: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${colour}"/>`;

const path = (d: string, colour: string) => `<path d="${d}" fill="${colour}"/>`;

/**
 * The opacity belongs to the group and not to the circles, otherwise the places where they overlap
 * would look denser. The block fills the gaps below and gives the cloud a flat base at y + 20.
 */
const cloud = (x: number, y: number, colour = '#fff') =>
  `<g opacity=".85">${dot(x, y, 20, colour)}${dot(x + 24, y - 10, 26, colour)}${dot(x + 50, y, 20, colour)}${block(x, y, 50, 20, colour)}</g>`;

/**
 * The y is the foot of the trunk. The crown reaches from 0.7 to 2.1 sizes above it, so it hides
 * the upper end of the trunk.
 */
const roundTree = (x: number, y: number, size: number, colour: string) =>
  `${block(x - size / 8, y - size, size / 4, size, '#8a5a3c')}${dot(x, y - size * 1.4, size * 0.7, colour)}`;

const firTree = (x: number, y: number, size: number, colour: string) =>
  block(x - size / 12, y - size / 4, size / 6, size / 4, '#6b4632') +
  [0, 1, 2]
    .map((tier) => {
      // Each tier starts below the tip of the one under it, which closes the gaps. For y 300 and
      // size 100 the feet are at 280, 252 and 224, and the tips at 230, 202 and 174.
      const foot = y - size * (0.2 + tier * 0.28);
      const half = size * (0.42 - tier * 0.09);
      return path(`M${x - half} ${foot} L${x} ${foot - size * 0.5} L${x + half} ${foot} Z`, colour);
    })
    .join('');

/**
 * Each of the 8 repeats is two curves of 40, so the line is 640 long and ends exactly at the right
 * edge. From there the shape is closed along the bottom, which makes it a filled body of water.
 */
const wave = (y: number, colour: string) =>
  path(
    `M0 ${y} ${Array.from({ length: 8 }, (_, i) => `q20 ${i % 2 ? 14 : -14} 40 0 t40 0`).join(' ')} V${HEIGHT} H0 Z`,
    colour,
  );

const house = (x: number, height: number, wall: string, roof: string) => {
  // Houses stand on y 290, whatever their height: 90 puts the top of the wall at 200 and the tip
  // of the roof at 160. The door has a fixed place that ends at 290 too.
  const top = 290 - height;
  return `${block(x, top, 84, height, wall)}${path(`M${x - 8} ${top} L${x + 42} ${top - 40} L${x + 92} ${top} Z`, roof)}
    ${block(x + 14, top + 18, 20, 24, '#fff6c9', 4)}${block(x + 50, top + 18, 20, 24, '#fff6c9', 4)}${block(x + 30, 254, 24, 36, roof, 6)}`;
};

/** Repeats a drawing at evenly spread positions that do not form rows. The positions are always the same. */
function scatter(
  count: number,
  height: number,
  draw: (x: number, y: number, size: number) => string,
): string {
  // Keeps the fraction of a multiple, which is at least 0 and below 1. A different step for x, y
  // and size keeps the three from moving together.
  const part = (index: number, step: number) => (index * step) % 1;
  // Counting from 1 matters, as 0 would put the first drawing in the top left corner with size 0.
  // With a height of 190 the first one lands at x 396, y 143 with size 0.414, and the second at x
  // 151, y 97 with size 0.828.
  return Array.from({ length: count }, (_, index) =>
    draw(
      Math.round(part(index + 1, 0.618) * WIDTH),
      Math.round(part(index + 1, 0.755) * height),
      part(index + 1, 0.414),
    ),
  ).join('');
}

/**
 * One number decides both radius and colour, so flowers of one colour have similar sizes. It stays
 * below 1, so the index stays inside a list that is not empty: 0.414 with three colours gives
 * 1.242, thus index 1.
 */
const flowers = (colours: readonly string[]) =>
  scatter(18, 70, (x, y, size) =>
    dot(x, 285 + y, 4 + size * 4, colours[Math.floor(size * colours.length)] as string),
  );

/**
 * The type demands an entry for each scene. Within a ground, later shapes cover earlier ones,
 * which is how strips of land hide the feet of trees and the lower halves of hills.
 */
const scenes: Readonly<Record<Scene, Place>> = {
  sea: {
    ground: `${cloud(90, 90)}${wave(214, '#4aa3d8')}${wave(252, '#3487c4')}
      ${path('M190 268 H450 Q430 322 390 322 H250 Q210 322 190 268 Z', '#d9603b')}${block(190, 260, 260, 14, '#f2e2c4', 6)}${wave(312, '#2a6fae')}`,
  },
  meadow: {
    ground: `${cloud(70, 80)}${cloud(330, 56)}${hill(150, 320, 330, 110, '#9bd37a')}${hill(520, 330, 300, 120, '#86c66a')}
      ${roundTree(84, 250, 66, '#5fae5b')}${roundTree(590, 248, 54, '#6dbb5f')}${block(0, 296, WIDTH, 64, '#74b95c')}${flowers(['#ffd166', '#ff8fa3', '#fff'])}`,
  },
  rain: {
    ground: `${cloud(60, 70, '#c9d6e8')}${cloud(250, 48, '#d7e1ee')}${cloud(440, 80, '#c9d6e8')}${hill(320, 350, 480, 120, '#7fb58a')}
      ${scatter(40, 230, (x, y) => `<path d="M${x} ${y + 60} l-5 16" stroke="#6aa7d8" stroke-width="4" stroke-linecap="round"/>`)}
      ${hill(320, 326, 230, 30, '#8fd0ec')}${hill(320, 322, 190, 20, '#b5e4f5')}`,
  },
  hills: {
    ground: `${cloud(110, 70)}${hill(90, 340, 260, 150, '#f2c078')}${hill(420, 350, 320, 170, '#e9a85c')}
      ${house(40, 60, '#fff1dc', '#c8553d')}${hill(320, 380, 460, 100, '#d98f45')}`,
  },
  snow: {
    ground: `${hill(110, 350, 280, 150, '#dcebf7')}${hill(500, 360, 300, 150, '#cbe0f2')}${firTree(90, 280, 130, '#4f8f86')}${firTree(560, 274, 110, '#5c9c92')}${firTree(170, 286, 80, '#6aa79c')}
      ${block(0, 290, WIDTH, 70, '#f6fbff')}${scatter(44, 330, (x, y, size) => dot(x, y, 2 + size * 4, '#fff'))}`,
  },
  space: {
    sky: ['#1d1b4c', '#5a3f94'],
    ground: `${dot(120, 96, 44, '#f59e8b')}<ellipse cx="120" cy="96" rx="76" ry="13" fill="none" stroke="#ffd9a0" stroke-width="7" transform="rotate(-18 120 96)"/>
      ${dot(330, 60, 16, '#7fd8d4')}${hill(320, 420, 460, 140, '#b9a7e0')}${hill(170, 318, 40, 11, '#9e8acb')}${hill(470, 326, 54, 13, '#9e8acb')}${hill(330, 346, 30, 8, '#9e8acb')}`,
  },
  forest: {
    ground: `${firTree(50, 300, 220, '#3f7d5b')}${firTree(150, 296, 170, '#4f9168')}${firTree(500, 298, 190, '#468663')}${firTree(606, 300, 230, '#3a7454')}${firTree(400, 290, 120, '#62a57a')}
      ${block(0, 288, WIDTH, 72, '#5d9a5a')}${scatter(10, 44, (x, y) => `${block(x - 3, 296 + y, 6, 12, '#fff3e0', 2)}${hill(x, 297 + y, 11, 8, '#e2574c')}`)}`,
  },
  town: {
    ground: `${cloud(250, 60)}${house(10, 90, '#ffd6a5', '#c8553d')}${house(112, 130, '#bde0fe', '#4a6fa5')}${house(420, 110, '#ffc8dd', '#a05195')}${house(530, 80, '#caffbf', '#4f8f5b')}
      ${block(0, 288, WIDTH, 72, '#8d99ae')}${[20, 150, 280, 410, 540].map((x) => block(x, 326, 64, 8, '#fff', 4)).join('')}`,
  },
  reef: {
    sky: ['#39b6d8', '#0f5f94'],
    ground: `${scatter(20, 260, (x, y, size) => dot(x, y, 3 + size * 8, '#d4f5ff', 0.5))}
      ${[60, 120, 520, 590].map((x, i) => `<path d="M${x} 320 q-24 -40 0 -80 t0 -${60 + i * 12}" stroke="${i % 2 ? '#4fc38a' : '#2f9e79'}" stroke-width="15" fill="none" stroke-linecap="round"/>`).join('')}
      ${hill(320, 360, 460, 66, '#f3d9a0')}${dot(180, 312, 22, '#ff7f6e')}${dot(205, 318, 16, '#ff9d8a')}${dot(470, 316, 24, '#c77dff')}`,
  },
  savanna: {
    ground: `${hill(140, 330, 320, 80, '#f0b95b')}${hill(520, 336, 300, 90, '#e6a748')}
      ${[90, 570].map((x) => `${block(x - 6, 180, 12, 110, '#7a5230', 4)}${hill(x, 176, 76, 24, '#7fa650')}${hill(x + 22, 158, 46, 18, '#8fb65e')}`).join('')}
      ${block(0, 292, WIDTH, 68, '#dd9a3c')}${scatter(16, 56, (x, y) => path(`M${x} ${304 + y} l4 -18 l4 18 Z`, '#b97a26'))}`,
  },
};
