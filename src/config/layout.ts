/*
 * Assembles the complete phone and tablet layouts once, when the module loads. Each family of
 * screens is called with the device, and the results are joined into one flat list in the order of
 * the families.
 */
import type { LayoutDocument } from '../core/types/configuration';
import type { Device } from './build';
import { contentTypes } from './contentTypes';
import { layoutHeads } from './layoutHeads';
import { navigations } from './navigations';
import { exploreScreens } from './screens/explore';
import { personalScreens } from './screens/personal';
import { playbackScreens } from './screens/playback';
import { programmeScreens } from './screens/programmes';

/**
 * Only the head and the screens depend on the device.
 */
const layoutFor = (device: Device): LayoutDocument => ({
  ...layoutHeads[device],
  navigations: navigations(),
  screens: [programmeScreens, personalScreens, playbackScreens, exploreScreens].flatMap((family) =>
    family(device),
  ),
  content_types: contentTypes,
});

export const layout = layoutFor('phone');
export const tabletLayout = layoutFor('tablet');
