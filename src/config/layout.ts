import type { ContentTypeEntry, LayoutDocument } from '../core/types/configuration';
import type { Device } from './build';
import { screenId } from './ids';
import { layoutHeads } from './layoutHeads';
import { navigations } from './navigations';
import { exploreScreens } from './screens/explore';
import { personalScreens } from './screens/personal';
import { playbackScreens } from './screens/playback';
import { programmeScreens } from './screens/programmes';

const opens = (screen: string): ContentTypeEntry => ({ screen_id: screenId(screen) });

const layoutFor = (device: Device): LayoutDocument => ({
  ...layoutHeads[device],
  navigations: navigations(),
  screens: [programmeScreens, personalScreens, playbackScreens, exploreScreens].flatMap((family) =>
    family(device),
  ),
  content_types: {
    video: opens('Player'),
    audio: opens('Player'),
    channel: opens('Player'),
    guarded_video: opens('Guarded player'),
    series: opens('Show'),
  },
});

export const layout = layoutFor('phone');
export const tabletLayout = layoutFor('tablet');
