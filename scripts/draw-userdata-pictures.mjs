// Draws the favourites' hearts and the pictures of the offline and error screens into the code.
import { runnerImport } from 'vite';
import { writePictureTable } from './pictureTable.mjs';

/**
 * Vite transforms the TypeScript module and runs it here. This path and the output paths below are
 * relative, so the script has to start in the project's root.
 */
const { module: animals } = await runnerImport('demo/content/draw/animals.ts');

const SCRIPT = 'scripts/draw-userdata-pictures.mjs';
const HEART = 'M12 20S4 14.5 4 9a4 4 0 0 1 8-1.5A4 4 0 0 1 20 9c0 5.500-8 11-8 11Z';
const PINK = '#ff4f7b';

/**
 * The transform moves the heart's centre to the origin, scales it, and puts it back half a unit
 * lower. On a disc the scale is 0.7, so the lower tip at y = 20 lands at 12.5 + 8 × 0.7 = 18.1,
 * well inside the circle.
 */
const heart = (fill, stroke, ground = 'none') => `<svg viewBox="0 0 24 24">
  <circle cx="12" cy="12" r="12" fill="${ground}"/>
  <path d="${HEART}" fill="${fill}" stroke="${stroke}" stroke-width="2" stroke-linejoin="round"
    transform="translate(12 12.5) scale(${ground === 'none' ? 0.95 : 0.7}) translate(-12 -12)"/></svg>`;

const forPhones = { width: 132, height: 132 };
const forTelevisions = { width: 40, height: 40 };

// Each name becomes an unquoted key of the written constant, so it must be a valid identifier.
await writePictureTable({
  file: 'src/userdata/favourites/hearts.ts',
  script: SCRIPT,
  constant: 'hearts',
  drawings: [
    { name: 'disc', ...forPhones, svg: heart('none', PINK, '#ffffff') },
    { name: 'discActive', ...forPhones, svg: heart('#fff', '#fff', PINK) },
    { name: 'plain', ...forPhones, svg: heart('none', PINK) },
    { name: 'plainActive', ...forPhones, svg: heart(PINK, PINK) },
    { name: 'tv', ...forTelevisions, svg: heart('none', '#fff') },
    { name: 'tvFocus', ...forTelevisions, svg: heart('none', '#1d2333') },
    { name: 'tvActive', ...forTelevisions, svg: heart(PINK, PINK) },
    { name: 'tvFocusActive', ...forTelevisions, svg: heart(PINK, '#1d2333') },
  ],
});

const LARGE = { width: 660, height: 660 };

/** A friend in a round window, with what has gone wrong beside it. */
const scene = (ground, animal, things) => `<svg viewBox="0 0 660 660">
  <circle cx="330" cy="330" r="300" fill="${ground}"/>
  <g transform="translate(330 575) scale(1.55)">${animals.drawAnimal(animal)}</g>${things}</svg>`;

/**
 * The plug comes after the path and so covers the cable's start at (493, 398), which lies within
 * its body.
 */
const cable = (d, plug) =>
  `<path d="${d}" fill="none" stroke="#ffd166" stroke-width="16" stroke-linecap="round"/>${plug}`;
/**
 * The prongs end at y = 334, four units inside the body that begins at 330, so no gap shows.
 */
const plug = `<g fill="#fff"><rect x="462" y="330" width="62" height="70" rx="14"/><rect x="472" y="294" width="12" height="40" rx="5"/><rect x="502" y="294" width="12" height="40" rx="5"/></g>`;
/**
 * SVG applies the shift first, then the rotation. The strip's centre moves from (402, 250) to
 * (374, 222), so it turns almost on the spot.
 */
const bandage = `<g transform="rotate(-14 372 222) translate(-28 -28)"><rect x="350" y="232" width="104" height="36" rx="18" fill="#ffe3c2"/>
  <rect x="384" y="232" width="36" height="36" fill="#f4c594"/></g>`;

await writePictureTable({
  file: 'src/userdata/offline/pictures.ts',
  script: SCRIPT,
  constant: 'pictures',
  drawings: [
    {
      name: 'offline',
      ...LARGE,
      svg: scene('#4c6ef5', 'mouse', cable('M493 398 Q500 560 350 590 T120 560', plug)),
    },
    { name: 'error', ...LARGE, svg: scene('#7c5cd6', 'bear', bandage) },
  ],
});
