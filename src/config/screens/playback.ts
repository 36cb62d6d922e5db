import type { RiverRecord } from '../../core/types/configuration';
import { component, type Device, screen } from '../build';
import { group, heading, rail } from '../components';
import { playlist } from '../feeds';
import { screenId } from '../ids';
import { colours } from '../look';

export const videoPreload = {
  type: 'lm_video_preload',
  // both requests of the hook; the entries name the addresses
  data: { source: null, enable_fetch_entry: true, enable_signer_api: true },
  styles: { activity_indicator_color: colours.blue },
};
export const preloadHook = {
  identifier: 'lm_video_preload',
  screen_id: screenId('Video preload'),
  weight: 1,
};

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
  // its films come without an address, and get a signed one before they play
  screen('Guarded player', {
    type: 'LumenoPlayerPlugin',
    general: { screen_orientation: 'all' },
    styles: { use_video_modal: true },
    hooks: [preloadHook],
    components: [component('video-details-lm', { cell: 'Now playing' })],
  }),
  screen('Video preload', videoPreload),
];
