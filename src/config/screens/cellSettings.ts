import type { RiverRecord } from '../../core/types/configuration';
import { type Device, screen } from '../build';
import { list, rail } from '../components';
import { feed } from '../feeds';
import { colours } from '../look';

const one = { rules: { item_limit: 1 } };

/**
 * Shows the same feed in all cells, with their initial settings and with everything that they can show. The
 * initial settings are made for a dark screen.
 */
export const cellSettingsScreen = (device: Device): RiverRecord =>
  screen('Cell settings', {
    styles: { screen_background_color: colours.ink, tablet_screen_background_color: colours.ink },
    components: [
      list(feed('latest.json'), {
        cell: undefined,
        styles: { component_background_color: colours.card },
        ...one,
      }),
      ...['Above', 'Above, everything'].map((cell) => rail(device, feed('latest.json'), { cell })),
      ...['Behind', 'Behind, everything'].map((cell) =>
        rail(device, feed('latest.json'), { cell, cells: device === 'tablet' ? 2 : 1 }),
      ),
      ...['Beside', 'Beside, everything', 'Beside, former keys'].map((cell) =>
        list(feed('latest.json'), { cell, ...one }),
      ),
    ],
  });
