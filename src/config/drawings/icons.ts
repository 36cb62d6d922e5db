/*
 * Draws the icons as SVG pictures from one table of paths, either plain or on a coloured disc. The
 * exported functions differ in canvas and colours, but they share `lines`, which turns a name into
 * a path element. The order of the table matters too, since `roundIcon` picks a disc colour by an
 * icon's position in `iconNames`.
 */
import { svgImage } from '../../host/views/svgImage';

/** The paths of the icons, on a canvas of 24 by 24. */
const LINES = {
  home: 'M3 11 12 4l9 7 M6 9.5V20h12V9.5 M10 20v-6h4v6',
  menu: 'M4 7h16 M4 12h16 M4 17h16',
  search: 'M11 4a7 7 0 1 0 0 14a7 7 0 0 0 0-14 M16 16l5 5',
  back: 'M15 5l-7 7 7 7',
  close: 'M6 6l12 12 M18 6 6 18',
  play: 'M7 4.5v15l12-7.5Z',
  pause: 'M8 5v14 M16 5v14',
  settings:
    'M4 7h9 M19 7h1 M16 4.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5 M4 17h1 M11 17h9 M8 14.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5',
  user: 'M12 4a4 4 0 1 0 0 8a4 4 0 0 0 0-8 M4 20c1-4 4-5.5 8-5.5s7 1.5 8 5.5',
  download: 'M12 4v11 M7 11l5 5 5-5 M5 20h14',
  share: 'M12 15V4 M8 7.5 12 4l4 3.5 M6 11v9h12v-9',
  cast: 'M4 9V6h16v12h-5 M4 12.5a6 6 0 0 1 6 6 M4 16a2.5 2.5 0 0 1 2.5 2.5',
  heart: 'M12 20S4 14.5 4 9a4 4 0 0 1 8-1.5A4 4 0 0 1 20 9c0 5.5-8 11-8 11Z',
  star: 'M12 3.5l2.6 5.5 6 .8-4.4 4.2 1.1 6L12 17.1 6.7 20l1.1-6L3.4 9.8l6-.8Z',
  check: 'M5 12.5 10 17.5 19 7',
  lock: 'M6 11h12v9H6Z M8.5 11V8a3.5 3.5 0 0 1 7 0v3',
  info: 'M12 4a8 8 0 1 0 0 16a8 8 0 0 0 0-16 M12 11v5.5 M12 7.5v.1',
  next: 'M6 5v14l9-7Z M18 5v14',
  previous: 'M18 5v14l-9-7Z M6 5v14',
  live: 'M12 10a2 2 0 1 0 0 4a2 2 0 0 0 0-4 M7.5 7.5a6.4 6.4 0 0 0 0 9 M16.5 7.5a6.4 6.4 0 0 1 0 9 M4.5 4.5a10.6 10.6 0 0 0 0 15 M19.5 4.5a10.6 10.6 0 0 1 0 15',
  offline: 'M3 9c5-5 13-5 18 0 M6.5 13c3-3 8-3 11 0 M12 18v.1 M4 4l16 16',
  music:
    'M9 18V6l10-2v12 M6.5 15.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5 M16.5 13.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5',
};

/** The filled variants of icons, for selected buttons. */
const FILLED = ['heart-filled', 'star-filled', 'play-filled', 'home-filled'] as const;

export type IconName = keyof typeof LINES | (typeof FILLED)[number];
/**
 * A new icon in the middle shifts the disc colours of the icons after it, so append to the table
 * to keep them. The filled names follow all of the outlined ones.
 */
export const iconNames = [...Object.keys(LINES), ...FILLED] as readonly IconName[];

const BLUE = '#4777ff';
const RED = '#ff5e62';
/**
 * The colours repeat after six icons: `star` has index 13, and 13 % 6 = 1 gives the second colour.
 */
const DISC_COLOURS = [RED, '#ffab2e', '#2dbe96', '#3a9bdc', '#a06cd5', BLUE];

/**
 * `transform` has to begin with a space, because it is appended directly after the last attribute.
 */
const lines = (name: IconName, colour: string, transform = '') => {
  // `heart-filled` becomes the shape `heart` with a truthy second part, while plain `heart` leaves
  // that part undefined and gets no fill. A key of `LINES` must therefore contain no hyphen, and a
  // filled name must begin with such a key.
  const [shape, filled] = name.split('-') as [keyof typeof LINES, string?];
  return `<path d="${LINES[shape]}" fill="${filled ? colour : 'none'}" stroke="${colour}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"${transform}/>`;
};

/**
 * Scaling 24 units by .4833 gives about 11.6, and an offset of 6.2 on either side centres that on
 * the disc. The stroke shrinks with it, from 2.2 to about 1.06.
 */
const onDisc = (name: IconName, disc: string, colour: string) =>
  svgImage(
    '0 0 24 24',
    `<circle cx="12" cy="12" r="10" fill="${disc}"/>${lines(name, colour, ' transform="translate(6.2 6.2) scale(.4833)"')}`,
  );

export const plainIcon = (name: IconName, colour: string): string =>
  svgImage('0 0 24 24', lines(name, colour));

/** An icon with empty space around it, because the buttons of the nav bar add none. */
export const barIcon = (name: IconName): string => svgImage('-6 -6 36 36', lines(name, BLUE));

/** A white icon on a coloured disc. */
export const roundIcon = (name: IconName): string =>
  onDisc(name, DISC_COLOURS[iconNames.indexOf(name) % DISC_COLOURS.length] as string, '#fff');

/** A red icon on a white disc. */
export const softIcon = (name: IconName): string => onDisc(name, '#fff', RED);
