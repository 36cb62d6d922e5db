import { idOf, screenId } from '../../src/config/ids';
import { publishedApp } from '../../src/config/settings';
import type { PipesEntry } from '../../src/core/types/feed';
import { clips } from '../content/clips';
import { explore, televisionExplore } from '../content/explore';
import { programmes } from '../content/programmes';
import { episodeEntry, images, playable, texts } from './makeEntry';

export const programmeEntries: readonly PipesEntry[] = programmes.map((programme) => ({
  ...texts(programme),
  type: { value: 'series' },
  media_group: images(programme.id),
  extensions: { genre: programme.genre, episodes: programme.episodes.length },
}));

export const episodeEntries: readonly PipesEntry[] = programmes.flatMap((programme) =>
  programme.episodes.map((episode, index) => episodeEntry(programme, episode, index)),
);

export const channelEntries: readonly PipesEntry[] = [
  playable('channel-one', 'Live Now', 'Friends all day long.', 'channel', clips.live, 'moon-boat', {
    live: true,
  }),
];

export const songEntries: readonly PipesEntry[] = [
  playable('song-rain', 'The Rain Song', 'Drip, drop, clap along.', 'audio', clips.song, 'captain-puddle'),
  playable('song-moon', 'Good Night, Boat', 'Five slow notes for bedtime.', 'audio', clips.song, 'moon-boat'),
];

export const brokenEntries: readonly PipesEntry[] = [
  playable(
    'broken-stream',
    'The Broken Kite',
    'This one never starts.',
    'video',
    clips.broken,
    'bramble-lane',
  ),
];

/**
 * Before the app plays these films, it requests the full entry at `link` and then a signed address. The
 * second film was removed from the server and shows an error.
 */
const guardedEntries: readonly PipesEntry[] = [
  ['guarded', 'The Secret Film', 'Signed before it plays.', '{origin}/feeds/guarded.json'],
  ['guarded-gone', 'The Lost Film', 'It has gone.', '{origin}/services/gone'],
].map(([id, title, summary, href]) => ({
  id,
  title,
  summary,
  type: { value: 'guarded_video' },
  link: { href, rel: 'self' },
  media_group: images('moon-boat'),
}));

export const fullEntry: PipesEntry = {
  id: 'guarded',
  summary: 'Signed, and playing.',
  content: { type: 'video/mp4' },
  extensions: { duration: clips.stroll.duration, signer_api: '{origin}/services/sign?film=stroll' },
};

/** Entries to try out the player: each needs another of its features. */
export const streamEntries: readonly PipesEntry[] = [
  playable(
    'stream-long',
    'Three Minutes',
    'Seek, lock, go full screen.',
    'video',
    clips.long,
    'rocket-rabbit',
  ),
  playable(
    'stream-tracks',
    'Two Languages',
    'Choose the sound and the subtitles.',
    'video',
    clips.tracks,
    'tiny-town',
  ),
  playable('stream-fullscreen', 'Big at Once', 'Opens full screen.', 'video', clips.stroll, 'wise-wood', {
    initial_player_state: 'fullscreen',
  }),
  playable('stream-short', 'Short and Sweet', 'Over in 45 seconds.', 'video', clips.short, 'snow-day', {
    analyticsCustomProperties: { playlistId: 'short-films' },
  }),
  ...channelEntries,
  ...songEntries.slice(0, 1),
  ...brokenEntries,
  ...guardedEntries,
];

export const linkEntries: readonly PipesEntry[] = [
  {
    id: 'link-colouring',
    title: 'Colouring Page',
    summary: 'Print it and find your pencils.',
    type: { value: 'external_url' },
    link: { href: '{origin}/pages/colouring.html', rel: 'external' },
    media_group: images('wise-wood'),
  },
  {
    id: 'link-play-corner',
    title: 'Play Corner',
    summary: 'Small games to play together.',
    type: { value: 'link' },
    link: { href: '{origin}/pages/play-corner.html' },
    extensions: { showNavBar: true },
    media_group: images('bramble-lane'),
  },
  {
    id: 'link-mail',
    title: 'Write to Us',
    summary: 'We read every letter.',
    type: { value: 'link' },
    link: { href: 'mailto:hello@pebblo.example?subject=Hello&body={{deviceInfo}}' },
    media_group: images('moon-boat'),
  },
];

const SCREEN_EXTENSIONS: Readonly<Record<string, PipesEntry['extensions']>> = {
  'Grown-ups only': { supports_offline: true },
  'Members only': { requires_authentication: true },
  'Grown-ups or members': { requires_authentication: true },
};

function screenEntry([screen, summary, picture]: (typeof explore)[number]): PipesEntry {
  return {
    ...texts({ id: screen, title: screen, summary }),
    type: { value: 'screen' },
    screen_type: screenId(screen),
    media_group: images(picture),
    extensions: SCREEN_EXTENSIONS[screen],
  };
}

export const televisionScreenEntries = televisionExplore.map(screenEntry);

/** Each entry opens a screen of the layout. The last entry opens another layout. */
export const screenEntries: readonly PipesEntry[] = [
  ...explore.map(screenEntry),
  {
    ...texts({ id: 'members', title: 'Members only', summary: 'Songs for those who have logged in' }),
    type: { value: 'screen' },
    screen_type: screenId('Members only'),
    media_group: images('moon-boat'),
    extensions: { requires_authentication: true },
  },
  {
    ...texts({ id: 'tabbed', title: 'Bottom tabs', summary: 'The same app with another menu' }),
    type: { value: 'link' },
    link: { href: `${publishedApp.urlScheme}://present?rivers_configuration_id=${idOf('layout', 'tabbed')}` },
    media_group: images('rocket-rabbit'),
  },
];

/** The tabs of a screen, one for each genre. A tab shows the programmes of its genre. */
export const tabEntries: readonly PipesEntry[] = [...new Set(programmes.map(({ genre }) => genre))].map(
  (genre) => ({
    id: genre,
    title: genre,
    type: { value: 'feed' },
    content: { src: `{origin}/feeds/genre/${genre}.json` },
    screen_type: screenId('Tab'),
  }),
);

/** The address of a feed as layouts of version 1 write it. */
const fromProvider = (path: string) =>
  `general-provider://fetchData?type=FEED_JSON&url={origin}/feeds/${path}`;

/** In layouts of version 1, the address in a tab leads to a feed of feeds. */
export const worldEntries: readonly PipesEntry[] = tabEntries.map((tab) => ({
  ...tab,
  content: { src: fromProvider(`world/${tab.id}.json`) },
}));

/** Each entry holds the address of the feed for one component of a screen. */
export const feedEntries = (paths: readonly string[]): readonly PipesEntry[] =>
  paths.map((path) => ({ id: path, type: { value: 'feed' }, content: { src: fromProvider(path) } }));

/** One programme for each language of the app. */
export const languageEntries: readonly PipesEntry[] = [
  ['English', 'Hello! Come and play.', 'bramble-lane'],
  ['Zhōngwén', 'Nǐ hǎo! Lái wán ba.', 'moon-boat'],
  ['Português', 'Olá! Venha brincar.', 'captain-puddle'],
  ['Español', '¡Hola! Ven a jugar.', 'sunny-savanna'],
].map(([title = '', summary = '', picture = '']) => ({
  ...texts({ id: picture, title, summary }),
  type: { value: 'series' },
  media_group: images(picture),
}));

export const allEntries: readonly PipesEntry[] = [
  ...programmeEntries,
  ...episodeEntries,
  ...channelEntries,
  ...songEntries,
  ...brokenEntries,
  ...linkEntries,
];

/** Returns `count` entries. The episodes repeat as often as necessary, with a new id each time. */
export function manyEntries(count: number): readonly PipesEntry[] {
  return Array.from({ length: count }, (_, index) => {
    const entry = episodeEntries[index % episodeEntries.length] as PipesEntry;
    const round = Math.floor(index / episodeEntries.length);
    return round === 0
      ? entry
      : { ...entry, id: `${entry.id}-${round}`, title: `${entry.title} ${round + 1}` };
  });
}
