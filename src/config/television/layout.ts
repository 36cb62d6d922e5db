/*
 * Assembles the complete layout document for televisions: the head, the top menu, the screens and
 * the content types. Screens refer to each other by ids made from their names, so a name is more
 * than a title: the search falls back to 'Everything to watch', and the hook of 'Guarded player'
 * needs 'Video preload' in the same list. The menu also points to screens by name, including some
 * from `exploreScreens`. The account component, the preload hook and the age groups come from the
 * modules for phones and tablets, so a change there shows up here too.
 */
import type { LayoutDocument } from '../../core/types/configuration';
import { component, prefixed, screen } from '../build';
import { group, heading } from '../components';
import { contentTypes } from '../contentTypes';
import { feed, feedOfEntry, localFeed, playlist, searchFeed } from '../feeds';
import { screenId } from '../ids';
import { layoutHeads } from '../layoutHeads';
import { account } from '../screens/personal';
import { preloadHook, videoPreload } from '../screens/playback';
import { ageGroups } from '../screens/programmes';
import { grid, row } from './components';
import { exploreScreens } from './explore';
import { topMenu } from './menu';
import { pickerStyles } from './picker';
import { belowSearchBar, searchStyles } from './search';
import { night } from './theme';

/**
 * Replaces the colour and the size of the account description, 40 instead of 20. The font keys
 * that `account` sets for each platform remain, because they are not repeated here.
 */
const white = { title_color: night.moon, title_text_fontsize: 40 };
/**
 * Applied to both the login and the logout button. It wins over the defaults because `account`
 * spreads its argument last, and only if the prefixes are the same as there: text grows from 17 to
 * 32, the width from 200 to 360 and the radius from 17 to 36. The focused background is
 * `night.sun`, so the title needs a focused colour as well, which the defaults lack.
 */
const large = {
  title_text_fontsize: 32,
  width: 360,
  radius: 36,
  background_color: night.sky,
  background_color_focused: night.sun,
  title_color: night.moon,
  title_color_focused: night.sky,
};

/** The layout for televisions: made for a remote control, and large enough to read from a sofa. */
export const televisionLayout: LayoutDocument = {
  ...layoutHeads.television,
  navigations: [topMenu],
  screens: [
    screen('Home', {
      home: true,
      components: [
        row(playlist('highlights'), { cell: 'Poster', styles: { horizontal_list_cell_width: 620 } }),
        group(localFeed('continue-watching'), [heading('Keep watching'), row({})]),
        group(playlist('latest'), [heading(), row({}, { cell: 'Film' })]),
        group(playlist('programmes'), [heading('Your friends'), row({})]),
        group(playlist('songs'), [heading('Sing along'), row({})]),
      ],
    }),
    screen('Shows', { components: [grid(playlist('programmes'))] }),
    screen('New', { components: [grid(playlist('latest'))] }),
    screen('Show', {
      components: [
        row(feedOfEntry('entry'), { cell: 'Show', styles: { horizontal_list_cell_width: 1740 } }),
        group(feedOfEntry('series'), [heading('Episodes'), row({}, { cell: 'Episode' })]),
      ],
    }),
    screen('Age groups', {
      components: ageGroups.map(([title, genre]) =>
        group(feed(`genre/${genre}.json`), [heading(title), grid({})], {
          rules: { fade_out_when_blurred: true },
        }),
      ),
    }),
    screen('Worlds', {
      components: [component('screen-picker-lm-tv', { data: feed('tabs.json'), styles: pickerStyles })],
    }),
    screen('Tab', {
      components: [grid(feedOfEntry('genre'), { component_columns: 3 }), row(playlist('latest'))],
    }),
    screen('Search', {
      type: 'lm_search_screen',
      general: { fallback: screenId('Everything to watch') },
      styles: searchStyles,
      localizations: { en: { placeholder_message: 'Looking for something?' } },
      components: [group(searchFeed, [heading('Look what is here!'), grid({}, belowSearchBar)])],
    }),
    screen('Everything to watch', {
      components: [group(playlist('programmes'), [heading('Everything to watch'), grid({}, belowSearchBar)])],
    }),
    screen('Favourites', {
      components: [
        grid(localFeed('local_storage_favourites_action')),
        group(playlist('highlights'), [heading('Picked for you'), row({})]),
      ],
    }),
    screen('Account', {
      components: [
        account({
          ...prefixed('info_label_description', white),
          ...prefixed('button_1', large),
          ...prefixed('button_logout_big', large),
        }),
        group(feed('members.json'), [heading(), row({})]),
        group(playlist('highlights'), [heading('Picked for you'), row({})]),
      ],
    }),
    ...exploreScreens,
    screen('Player', { type: 'LumenoPlayerPlugin' }),
    screen('Guarded player', { type: 'LumenoPlayerPlugin', hooks: [preloadHook] }),
    screen('Video preload', videoPreload),
  ],
  content_types: contentTypes,
};
