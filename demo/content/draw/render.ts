import { svgMarkup } from '../../../src/host/views/svgImage';
import { pictures as screens } from '../../../src/userdata/offline/pictures';
import { barLogo, drawBarIcons, drawDiscs, drawIcons, logo } from './icons';
import { withPhotographer } from './photograph';
import { drawPictures } from './pictures';

const PICTURES = 'demo/content/pictures';

/** Draws every picture of the demo content anew. */
export const render = (): Promise<void> =>
  withPhotographer(async (photograph) => {
    const pictures = drawPictures();
    await photograph(pictures, { width: 640, height: 360, directory: PICTURES, type: 'jpg' });
    await photograph(pictures, { width: 240, height: 135, directory: `${PICTURES}/small`, type: 'jpg' });
    for (const [set, icons] of Object.entries(iconSets())) {
      await photograph(icons, { width: 96, height: 96, directory: `${PICTURES}/${set}`, type: 'png' });
    }
    const offline = { name: 'offline', svg: svgMarkup(screens.offline) ?? '' };
    await photograph([offline], { width: 660, height: 660, directory: PICTURES, type: 'png' });
    await photograph([logo], { width: 560, height: 160, directory: PICTURES, type: 'png' });
    await photograph([barLogo], { width: 576, height: 198, directory: PICTURES, type: 'png' });
  });

const iconSets = () => ({
  icons: drawIcons('#ffffff'),
  'icons/dark': drawIcons('#2b2a3a'),
  'icons/blue': drawBarIcons('#4777ff'),
  'icons/round': drawDiscs('coloured'),
  'icons/soft': drawDiscs('white'),
});
