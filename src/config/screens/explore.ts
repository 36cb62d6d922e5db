import type { RiverRecord } from '../../core/types/configuration';
import { type Device, screen } from '../build';
import { list } from '../components';
import { feed } from '../feeds';
import { galleryScreens } from './gallery';

/** Everything the app can do, in screens of its own. */
export const exploreScreens = (device: Device): readonly RiverRecord[] => [
  screen('Explore', { components: [list(feed('explore.json'))] }),
  ...galleryScreens(device),
  screen('Streams', { components: [list(feed('streams.json'))] }),
];
