import type { RiverRecord } from '../../core/types/configuration';
import { component, type Device, screen } from '../build';
import { grid, group, heading, list, nothingYet } from '../components';
import { feed, localFeed, playlist } from '../feeds';
import { pageAddress, pictureAddress } from '../settings';

/** What belongs to the child or the parents, and help for both. */
export const personalScreens = (device: Device): readonly RiverRecord[] => [
  screen('Downloads', {
    home_offline: true,
    supports_offline: true,
    components: [
      group(localFeed('offline-content-button'), [
        heading('Ready without internet'),
        list({}, { cell: 'Download row' }),
        nothingYet(
          'Nothing packed yet',
          'Tap the arrow beside a programme to take it along.',
          picture('snow-day'),
        ),
      ]),
      group(playlist('highlights'), [heading('Good for the journey'), list({}, { cell: 'Download row' })]),
    ],
  }),
  screen('Favourites', {
    components: [
      group(localFeed('local_storage_favourites_action'), [
        heading('Your favourites'),
        grid(device, {}),
        nothingYet('No favourites yet', 'Tap a heart to keep a programme here.', picture('wise-wood')),
      ]),
    ],
  }),
  screen('Account', {
    components: [
      component('lumeno-user-account-ui-component', {}),
      group(feed('links.json'), [heading(), list({})]),
    ],
  }),
  screen('Tips', {
    components: [
      component('webview_component', {
        styles: { webview_height: device === 'tablet' ? 900 : 680 },
        rules: { url: pageAddress('tips.html'), allow_scrolling_y: true },
      }),
    ],
  }),
  // until words can be searched for: everything there is
  screen('Search', {
    components: [
      group(playlist('programmes'), [heading('Everything to watch'), grid(device, {}, { cell: 'Show' })]),
    ],
  }),
];

const picture = (name: string) => pictureAddress(`${name}.jpg`);
