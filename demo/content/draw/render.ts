/*
 * Draws the pictures once and photographs that same set at several sizes, so the sizes of one
 * picture differ in nothing but their pixels. Icon sets follow, each in a directory named after
 * its set, and the logos come last. The runs are awaited one after another within a single
 * photographer session.
 */
import { barLogo, logo } from '../../../src/config/drawings/logo';
import { hasLargePicture } from '../programmes';
import { drawingOf, iconSets } from './icons';
import { withPhotographer } from './photograph';
import { drawPictures } from './pictures';

const PICTURES = 'demo/content/pictures';

/** Writes all picture files of the demo content. */
export const render = (): Promise<void> =>
  withPhotographer(async (photograph) => {
    const pictures = drawPictures();
    await photograph(pictures, { width: 640, height: 360, directory: PICTURES, type: 'jpg' });
    await photograph(pictures, { width: 240, height: 135, directory: `${PICTURES}/small`, type: 'jpg' });
    // Picture names are compared with ids here, so a drawing whose name is neither a programme nor
    // a highlight gets no large file.
    const large = pictures.filter(({ name }) => hasLargePicture(name));
    await photograph(large, { width: 1600, height: 900, directory: `${PICTURES}/large`, type: 'jpg' });
    for (const [set, icons] of Object.entries(iconSets())) {
      await photograph(icons, { width: 96, height: 96, directory: `${PICTURES}/${set}`, type: 'png' });
    }
    for (const [name, address, width, height] of [
      ['logo', logo, 560, 160],
      ['logo-bar', barLogo, 576, 198],
    ] as const) {
      await photograph([drawingOf(name, address)], { width, height, directory: PICTURES, type: 'png' });
    }
  });
