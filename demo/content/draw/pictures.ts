/*
 * Composes the cover of each programme and a picture for each of its episodes as SVG drawings,
 * named by their ids. Each picture is a scene with one or two animals placed on it, wrapped by
 * `frame` into a complete SVG document.
 */
import { type Programme, programmes } from '../programmes';
import { drawAnimal } from './animals';
import type { Drawing } from './photograph';
import { drawScene, HEIGHT, type Hour, hours, WIDTH } from './scenes';

/** The thing that the animal wears or holds in each episode, such as a scarf, a balloon or a hat. */
const things: readonly string[] = [
  '<path d="M-52 -106 Q0 -74 52 -106 L48 -88 Q0 -60 -48 -88 Z" fill="#e63946"/><path d="M26 -88 l20 44 l-22 4 Z" fill="#c92f3c"/>',
  '<path d="M88 -130 V-196" stroke="#fff" stroke-width="3"/><ellipse cx="88" cy="-226" rx="28" ry="34" fill="#ff5d8f"/><ellipse cx="80" cy="-238" rx="7" ry="10" fill="#fff" opacity=".5"/>',
  '<path d="M-42 -212 L0 -290 L42 -212 Z" fill="#ffd166"/><circle cx="0" cy="-290" r="11" fill="#ef476f"/><path d="M-27 -240 L27 -240" stroke="#ef476f" stroke-width="9"/>',
  '<path d="M88 -118 V-180" stroke="#8a5a3c" stroke-width="7"/><path d="M88 -224 l9 19 21 2 -16 14 5 21 -19 -11 -19 11 5 -21 -16 -14 21 -2 Z" fill="#ffd166"/>',
  '<path d="M-18 -92 L-48 -108 L-48 -76 Z M18 -92 L48 -108 L48 -76 Z" fill="#118ab2"/><circle cx="0" cy="-92" r="12" fill="#073b4c"/>',
];

/**
 * The friend comes from another place in the list, further on with each episode. The remainder
 * wraps around: with ten programmes, place 8 and index 1 give (8 + 1 + 1) % 10 = 0.
 */
export const drawPictures = (): readonly Drawing[] =>
  programmes.flatMap((programme, place) => [
    { name: programme.id, svg: cover(programme) },
    ...programme.episodes.map((episode, index) => ({
      name: episode.id,
      svg: episodePicture(programme, index, programmes[(place + index + 1) % programmes.length] as Programme),
    })),
  ]);

const cover = ({ animal, scene }: Programme) =>
  frame(
    drawScene(scene, hours[0] as Hour) + placed(drawAnimal(animal), { x: WIDTH / 2, y: 330, size: 1.02 }),
  );

/** Draws the programme's animal with the episode's thing, and a friend from the second episode on. */
function episodePicture({ animal, scene }: Programme, index: number, friend: Programme): string {
  // The sides alternate, and whoever stands on the right is mirrored, so the two face each other's
  // side. The balloon of the second episode, held at x 88, lands at 400 - 88 × 0.96 ≈ 316, between
  // the animals. The hero is drawn last and so covers the guest. Beyond the last of `things`, the
  // index gives `undefined` and the animal wears nothing.
  const left = index % 2 === 0;
  const hero = { x: left ? 210 : 400, y: 336, size: 0.96, mirrored: !left };
  const guest = { x: left ? 450 : 170, y: 316, size: 0.56, mirrored: left };
  return frame(
    drawScene(scene, hours[index % hours.length] as Hour) +
      (index > 0 ? placed(drawAnimal(friend.animal), guest) : '') +
      placed(drawAnimal(animal, things[index]), hero),
  );
}

interface Spot {
  readonly x: number;
  readonly y: number;
  readonly size: number;
  readonly mirrored?: boolean;
}

/**
 * SVG applies the scale before the translation, so `x` and `y` are where the animal's feet land,
 * whatever its size. A negative horizontal scale mirrors it about its own middle.
 */
const placed = (drawing: string, { x, y, size, mirrored = false }: Spot) =>
  `<g transform="translate(${x} ${y}) scale(${mirrored ? -size : size} ${size})">${drawing}</g>`;

export const frame = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${content}</svg>`;
