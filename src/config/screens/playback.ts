import type { RiverRecord } from '../../core/types/configuration';
import { component, type Device, screen } from '../build';
import { group, heading, rail } from '../components';
import { playlist } from '../feeds';
import { screenId } from '../ids';
import { colours } from '../look';

export const videoPreload = {
  type: 'lm_video_preload',
  // switches on both requests of the hook; their addresses are in the entries
  data: { source: null, enable_fetch_entry: true, enable_signer_api: true },
  styles: { activity_indicator_color: colours.blue },
};
export const preloadHook = {
  identifier: 'lm_video_preload',
  screen_id: screenId('Video preload'),
  weight: 1,
};

/** The player screens. The type of an entry decides which of them opens. */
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
  // for films whose feed contains no address: the hook requests a signed address before they play
  screen('Guarded player', {
    type: 'LumenoPlayerPlugin',
    general: { screen_orientation: 'all' },
    styles: { use_video_modal: true },
    hooks: [preloadHook],
    components: [component('video-details-lm', { cell: 'Now playing' })],
  }),
  screen('Video preload', videoPreload),
];
