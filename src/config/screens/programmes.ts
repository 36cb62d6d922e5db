/*
 * Builds the home screen and the screens for browsing programmes, with layouts that depend on the
 * device. Each group gives its feed to the heading and to the list, rail or grid inside it, which
 * is why those inner components get an empty data object. The age groups are exported because the
 * television layout builds its own screen from them.
 */
import type { RiverRecord } from '../../core/types/configuration';
import { type Device, screen } from '../build';
import { grid, group, heading, hero, list, rail } from '../components';
import { feed, feedOfEntry, localFeed, playlist } from '../feeds';

/**
 * Used by Home alone; the other screens here set no rules of their own.
 */
const REFRESHABLE = { pull_to_refresh_enabled: true };

/** The home screen, and the screens for finding a programme. */
export const programmeScreens = (device: Device): readonly RiverRecord[] => [
  screen('Home', {
    home: true,
    rules: REFRESHABLE,
    components: [
      hero(playlist('highlights')),
      group(localFeed('continue-watching'), [heading('Keep watching'), rail(device, {})]),
      group(playlist('latest'), [heading(), rail(device, {})]),
      group(playlist('programmes'), [heading('Your friends'), showRail(device)]),
      group(playlist('highlights'), [heading('Picked for you'), rail(device, {})]),
      group(playlist('songs'), [heading('Sing along'), list({})]),
    ],
  }),
  screen('Shows', { components: [grid(device, playlist('programmes'), { cell: 'Show' })] }),
  screen('Show', {
    components: [
      // not selectable, because the entry would open this screen again
      hero(feedOfEntry('entry'), { cell: 'Details', rules: { component_cells_selectable: false } }),
      group(feedOfEntry('series'), [heading('Episodes'), list({}, { cell: 'Episode' })]),
    ],
  }),
  screen('Age groups', {
    components: ageGroups.flatMap(([title, genre]) => [
      group(feed(`genre/${genre}.json`), [heading(title), grid(device, {}, { cell: 'Show', columns: 2 })]),
    ]),
  }),
  screen('Languages', {
    components: [group(feed('languages.json'), [heading('Nǐ hǎo! Olá! ¡Hola!'), list({})])],
  }),
];

/**
 * The fraction 2.3 leaves part of a third cell in view on phones, which shows that the rail goes
 * on.
 */
const showRail = (device: Device) => rail(device, {}, { cell: 'Show', cells: device === 'tablet' ? 4 : 2.3 });

/**
 * Pairs of heading and genre, shown in this order. The genre becomes part of a feed's path, so
 * 'Nature' requests `genre/Nature.json` and must match that file's name exactly.
 */
export const ageGroups = [
  ['Two and three', 'Nature'],
  ['Four and five', 'Friends'],
  ['Six and up', 'Adventure'],
] as const;
