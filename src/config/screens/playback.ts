import type { RiverRecord } from '../../core/types/configuration';
import { component, type Device, screen } from '../build';
import { group, heading, rail } from '../components';
import { playlist } from '../feeds';

/** The screens that open by themselves for an entry's type. */
export const playbackScreens = (device: Device): readonly RiverRecord[] => [
  screen('Player', {
    type: 'LumenoPlayerPlugin',
    general: { screen_orientation: 'all' },
    styles: { use_video_modal: true },
    components: [
      component('video-details-lm', { cell: 'Now playing' }),
      group(playlist('latest'), [heading('More to watch'), rail(device, {})]),
    ],
  }),
];
