import { svgImage } from '../../host/views/svgImage';
import { friend, mouse } from './friends';

const b =
  'M38-11Q43-11 46-15Q49-19 49-27Q49-35 46-39Q43-43 38-43Q32-43 29-39Q26-35 26-27Q26-20 29-15Q32-11 38-11ZM26-76L26-47Q29-51 34-54Q38-56 44-56Q54-56 61-48Q67-40 67-27Q67-15 61-7Q54 1 44 1Q38 1 34-1Q29-3 26-8L26 0L8 0L8-76Z';

/** The letters of the name as paths, because fonts are not available in a picture: [x, colour, path]. */
const LETTERS = [
  [
    146,
    '#ff5d8f',
    'M9 0L9-73L40-73Q54-73 62-67Q69-61 69-49Q69-38 62-31Q54-25 40-25L28-25L28 0L9 0ZM38-59L28-59L28-39L38-39Q44-39 47-42Q50-44 50-49Q50-54 47-57Q44-59 38-59Z',
  ],
  [
    219,
    '#ffb703',
    'M63-27L63-23L22-23Q23-16 27-13Q30-10 37-10Q43-10 49-12Q54-13 60-17L60-3Q54-1 48 0Q42 1 36 1Q21 1 13-6Q4-14 4-27Q4-41 12-48Q20-56 35-56Q48-56 55-48Q63-40 63-27ZM22-33L45-33Q45-38 42-41Q39-44 35-44Q29-44 26-42Q23-39 22-33Z',
  ],
  [287, '#3fc380', b],
  [359, '#3a9bdc', b],
  [430, '#a06cd5', 'M8 0L8-76L26-76L26 0Z'],
  [
    465,
    '#ff7f50',
    'M34-44Q29-44 26-39Q23-35 23-27Q23-19 26-15Q29-11 34-11Q40-11 43-15Q46-19 46-27Q46-35 43-39Q40-44 34-44ZM34-56Q49-56 56-48Q64-41 64-27Q64-14 56-6Q49 1 34 1Q20 1 12-6Q4-14 4-27Q4-41 12-48Q20-56 34-56Z',
  ],
] as const;

const letters = (look: (colour: string) => string) =>
  LETTERS.map(
    ([x, colour, outline], index) =>
      `<path d="${outline}" transform="translate(${x} ${index % 2 ? 118 : 124})" ${look(colour)}/>`,
  ).join('');

const drawing = `<g transform="translate(72 146) scale(.56)">${friend(mouse)}</g>${letters(
  () => 'fill="none" stroke="#fff" stroke-width="14" stroke-linejoin="round"',
)}${letters((colour) => `fill="${colour}"`)}`;

/** The app's logo: a mouse beside the app's name. */
export const logo = svgImage('0 0 560 160', drawing);

/** The logo with empty space around it, because the nav bar shows it in a narrower frame. */
export const barLogo = svgImage('-8 -20 576 198', drawing);
