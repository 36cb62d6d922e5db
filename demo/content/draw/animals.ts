/*
 * Builds SVG markup for cartoon animals by joining strings. `looks` gives each animal its colours,
 * the drawing behind its head and sometimes a face of its own, and `drawAnimal` puts these into a
 * body that all animals share. The helpers return fragments in the same coordinates: x is 0 at the
 * animal's middle, and y is negative above its feet. `looks` calls the helpers while the module
 * loads, so they and `INK` must be defined above it.
 */
import type { Animal } from '../types';

interface Look {
  /**
   * Colours the body, the limbs and the head. Ears in `behind` repeat the colour as their own
   * text, so change both together.
   */
  readonly fur: string;
  /** The colour of the belly and the muzzle. */
  readonly light: string;
  /** A drawing of the ears, the mane or the spikes, placed behind the head. */
  readonly behind: string;
  /** A drawing of the eyes, the nose and the mouth. Most animals use `commonFace`. */
  readonly face?: string;
}

const INK = '#2b2a3a';

/** Draws a sitting animal, 200 wide and 260 high, with its feet at 0,0. `wears` is drawn over the animal. */
export function drawAnimal(animal: Animal, wears = ''): string {
  // Later shapes cover earlier ones, so the order in the markup is the order of depth: body,
  // `behind`, head, face, cheeks, and `wears` on top.
  const { fur, light, behind, face = commonFace(light) } = looks[animal];
  return `
    <ellipse cx="0" cy="2" rx="84" ry="10" fill="#000" opacity=".16"/>
    <g stroke-linecap="round" stroke-linejoin="round">
      <ellipse cx="-30" cy="-6" rx="28" ry="13" fill="${fur}"/>
      <ellipse cx="30" cy="-6" rx="28" ry="13" fill="${fur}"/>
      <path d="M-48 -70 Q-82 -62 -74 -36" stroke="${fur}" stroke-width="22" fill="none"/>
      <path d="M48 -74 Q84 -88 86 -118" stroke="${fur}" stroke-width="22" fill="none"/>
      <ellipse cx="0" cy="-62" rx="58" ry="60" fill="${fur}"/>
      <ellipse cx="0" cy="-50" rx="37" ry="42" fill="${light}"/>
      ${behind}
      <ellipse cx="0" cy="-158" rx="76" ry="68" fill="${fur}"/>
      ${face}
      <circle cx="-48" cy="-136" r="12" fill="#ff8fa3" opacity=".55"/>
      <circle cx="48" cy="-136" r="12" fill="#ff8fa3" opacity=".55"/>
      ${wears}
    </g>`;
}

/**
 * The glint has a third of the eye's radius and sits 3 to the right and 3 up: `eye(-30, -166)`
 * puts it at -27, -169 with radius 3. Eyes are drawn one by one and not with `pair`, which would
 * mirror the glint of the left eye.
 */
const eye = (x: number, y: number, size = 9) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="${INK}"/><circle cx="${x + 3}" cy="${y - 3}" r="${size / 3}" fill="#fff"/>`;

/**
 * Two arcs that meet at x 0. Each control point lies 11 below `y`, so the curves sag by half of
 * that, 5.5.
 */
const smile = (y: number, width = 14) =>
  `<path d="M${-width} ${y} Q${-width / 2} ${y + 11} 0 ${y} Q${width / 2} ${y + 11} ${width} ${y}" stroke="${INK}" stroke-width="4" fill="none"/>`;

const commonFace = (light: string) => `
  <ellipse cx="0" cy="-134" rx="32" ry="24" fill="${light}"/>
  ${eye(-30, -166)}${eye(30, -166)}
  <ellipse cx="0" cy="-146" rx="10" ry="7" fill="${INK}"/>
  ${smile(-134)}`;

/**
 * Draws the shape and its mirror image across x 0, so callers describe the right side only: a
 * circle at 56 also appears at -56.
 */
const pair = (shape: string) => `<g>${shape}</g><g transform="scale(-1 1)">${shape}</g>`;

const roundEars = (size: number, fur: string, inner: string) =>
  pair(
    `<circle cx="56" cy="-212" r="${size}" fill="${fur}"/><circle cx="56" cy="-212" r="${size * 0.6}" fill="${inner}"/>`,
  );

/**
 * The ear's lower corners, at 18, -214 and 68, -176, lie inside the head's ellipse, which is
 * painted later and hides the join.
 */
const pointedEars = (fur: string, inner: string) =>
  pair(
    `<path d="M18 -214 Q64 -266 72 -258 Q82 -210 68 -176 Z" fill="${fur}"/><path d="M36 -212 Q62 -240 64 -236 Q70 -208 60 -190 Z" fill="${inner}"/>`,
  );

/**
 * Spreads circles evenly around the head's centre at 0, -158. The lion's 14 circles stand about 35
 * apart and are 54 wide, so they overlap into a closed mane.
 */
const crown = (count: number, radius: number, size: number, colour: string) =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * Math.PI * 2;
    return `<circle cx="${(Math.cos(angle) * radius).toFixed(1)}" cy="${(-158 + Math.sin(angle) * radius).toFixed(1)}" r="${size}" fill="${colour}"/>`;
  }).join('');

const spikes = (colour: string) =>
  Array.from({ length: 17 }, (_, index) => {
    // Runs from -120 to -120 + 16 × 15 = 120 degrees, where 0 points straight up, which leaves the
    // part below the head free. The hedgehog's disc of radius 82 then covers the spikes' bases at
    // 66, and their tips at 104 stick out.
    const turn = -120 + index * 15;
    return `<path d="M-15 -66 L0 -104 L15 -66 Z" transform="translate(0 -158) rotate(${turn})" fill="${colour}"/>`;
  }).join('');

/**
 * The `Record` type makes the compiler demand a look for each `Animal`.
 */
const looks: Readonly<Record<Animal, Look>> = {
  bear: { fur: '#a8693f', light: '#ecc99b', behind: roundEars(25, '#a8693f', '#ecc99b') },
  cat: { fur: '#f4a259', light: '#fff0d9', behind: pointedEars('#f4a259', '#ffb8b8') },
  fox: { fur: '#e8703a', light: '#fff4e6', behind: pointedEars('#e8703a', '#5b3a36') },
  mouse: { fur: '#9aa3bd', light: '#e9ecf5', behind: roundEars(38, '#9aa3bd', '#f7b9c4') },
  hedgehog: {
    fur: '#e2b588',
    light: '#fbe6cb',
    behind: `${spikes('#6f4e3f')}<circle cx="0" cy="-158" r="82" fill="#6f4e3f"/>`,
  },
  lion: { fur: '#f6c25b', light: '#fff1cc', behind: crown(14, 78, 27, '#d9822b') },
  rabbit: {
    fur: '#f3ead9',
    light: '#ffffff',
    behind: pair(
      '<ellipse cx="34" cy="-248" rx="19" ry="56" transform="rotate(8 34 -248)" fill="#f3ead9"/><ellipse cx="34" cy="-246" rx="9" ry="40" transform="rotate(8 34 -246)" fill="#f7b9c4"/>',
    ),
  },
  frog: {
    fur: '#6cbf5b',
    light: '#d8f0b0',
    behind: pair('<circle cx="40" cy="-216" r="28" fill="#6cbf5b"/>'),
    face: `${pair('<circle cx="40" cy="-216" r="18" fill="#fff"/>')}${eye(-38, -214, 10)}${eye(42, -214, 10)}
      <path d="M-40 -146 Q0 -112 40 -146" stroke="${INK}" stroke-width="5" fill="none"/>`,
  },
  owl: {
    fur: '#8a6bb8',
    light: '#e8dcf7',
    behind: pointedEars('#8a6bb8', '#6d4f9c'),
    face: `${pair('<circle cx="32" cy="-166" r="34" fill="#e8dcf7"/>')}${eye(-30, -166, 14)}${eye(30, -166, 14)}
      <path d="M-11 -150 L11 -150 L0 -130 Z" fill="#f5a623"/>`,
  },
  penguin: {
    fur: '#3c4a6b',
    light: '#ffffff',
    behind: '',
    face: `${pair('<ellipse cx="25" cy="-152" rx="36" ry="42" fill="#fff"/>')}${eye(-26, -166)}${eye(26, -166)}
      <path d="M-14 -150 Q0 -160 14 -150 Q0 -132 -14 -150 Z" fill="#f5a623"/>`,
  },
};
