import { drawAnimal } from './animals';
import type { Drawing } from './photograph';

/** Line icons on a field of 24, for dark and for light grounds. */
const lines: Readonly<Record<string, string>> = {
  home: 'M3 11 12 4l9 7 M6 9.500V20h12V9.5 M10 20v-6h4v6',
  menu: 'M4 7h16 M4 12h16 M4 17h16',
  search: 'M11 4a7 7 0 1 0 0 14a7 7 0 0 0 0-14 M16 16l5 5',
  back: 'M15 5l-7 7 7 7',
  close: 'M6 6l12 12 M18 6 6 18',
  play: 'M7 4.500v15l12-7.500Z',
  pause: 'M8 5v14 M16 5v14',
  settings:
    'M4 7h9 M19 7h1 M16 4.500a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5 M4 17h1 M11 17h9 M8 14.500a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5',
  user: 'M12 4a4 4 0 1 0 0 8a4 4 0 0 0 0-8 M4 20c1-4 4-5.5 8-5.500s7 1.5 8 5.5',
  download: 'M12 4v11 M7 11l5 5 5-5 M5 20h14',
  share: 'M12 15V4 M8 7.5 12 4l4 3.5 M6 11v9h12v-9',
  cast: 'M4 9V6h16v12h-5 M4 12.500a6 6 0 0 1 6 6 M4 16a2.5 2.5 0 0 1 2.5 2.5',
  heart: 'M12 20S4 14.5 4 9a4 4 0 0 1 8-1.500A4 4 0 0 1 20 9c0 5.5-8 11-8 11Z',
  star: 'M12 3.500l2.6 5.5 6 .8-4.4 4.2 1.1 6L12 17.1 6.7 20l1.1-6L3.4 9.800l6-.8Z',
  check: 'M5 12.5 10 17.5 19 7',
  lock: 'M6 11h12v9H6Z M8.5 11V8a3.5 3.5 0 0 1 7 0v3',
  info: 'M12 4a8 8 0 1 0 0 16a8 8 0 0 0 0-16 M12 11v5.5 M12 7.500v.1',
  next: 'M6 5v14l9-7Z M18 5v14',
  previous: 'M18 5v14l-9-7Z M6 5v14',
  live: 'M12 10a2 2 0 1 0 0 4a2 2 0 0 0 0-4 M7.5 7.500a6.4 6.4 0 0 0 0 9 M16.5 7.500a6.4 6.4 0 0 1 0 9 M4.5 4.500a10.6 10.6 0 0 0 0 15 M19.5 4.500a10.6 10.6 0 0 1 0 15',
  offline: 'M3 9c5-5 13-5 18 0 M6.5 13c3-3 8-3 11 0 M12 18v.1 M4 4l16 16',
  music:
    'M9 18V6l10-2v12 M6.5 15.500a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5 M16.5 13.500a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5',
};

/** Icons that are filled once chosen. */
const FILLED = ['heart', 'star', 'play', 'home'] as const;

const icon = (d: string, fill: string, colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="${fill}" stroke="${colour}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"><path d="${d}"/></svg>`;

export const drawIcons = (colour: string): readonly Drawing[] => [
  ...Object.entries(lines).map(([name, d]) => ({ name, svg: icon(d, 'none', colour) })),
  ...FILLED.map((name) => ({ name: `${name}-filled`, svg: icon(lines[name] as string, colour, colour) })),
];

const DISC_COLOURS = ['#ff5e62', '#ffab2e', '#2dbe96', '#3a9bdc', '#a06cd5', '#4777ff'];

/** Each icon small and white on a coloured disc, or coloured on a white one. */
export const drawDiscs = (disc: 'coloured' | 'white'): readonly Drawing[] =>
  drawIcons('#ffffff').map(({ name, svg }, index) => {
    const colour = DISC_COLOURS[index % DISC_COLOURS.length] as string;
    const glyph = disc === 'coloured' ? svg : svg.replaceAll('#ffffff', '#ff5e62');
    return {
      name,
      svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="10" fill="${disc === 'coloured' ? colour : '#fff'}"/>${glyph.replace('<svg ', '<svg x="6.200" y="6.200" width="11.600" height="11.600" ')}</svg>`,
    };
  });

/** With the room around them that the nav bar's buttons leave out. */
export const drawBarIcons = (colour: string): readonly Drawing[] =>
  drawIcons(colour).map(({ name, svg }) => ({ name, svg: svg.replace('0 0 24 24', '-6 -6 36 36') }));

const letters = (text: string) =>
  [...text]
    .map((letter, index) => {
      const colour = ['#ff5d8f', '#ffb703', '#3fc380', '#3a9bdc', '#a06cd5', '#ff7f50'][index % 6];
      return `<tspan y="${index % 2 ? 118 : 124}" fill="${colour}">${letter}</tspan>`;
    })
    .join('');

/** The app's name beside its mouse. */
export const logo: Drawing = {
  name: 'logo',
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 560 160">
    <g transform="translate(72 146) scale(.56)">${drawAnimal('mouse')}</g>
    <g font-family="DejaVu Sans" font-weight="bold" font-size="100" stroke="#fff" stroke-width="14" paint-order="stroke" stroke-linejoin="round"><text x="146">${letters('Pebblo')}</text></g></svg>`,
};

/** The logo with the room around it that the nav bar's narrower frame needs. */
export const barLogo: Drawing = {
  name: 'logo-bar',
  svg: logo.svg.replace('viewBox="0 0 560 160"', 'viewBox="-8 -20 576 198"'),
};
