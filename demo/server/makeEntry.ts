/*
 * Builds the feed entries of the demo's films and episodes. An episode goes through playable,
 * which joins its texts, clip and pictures; episodeEntry then adds the series' data and a link
 * into the app. Addresses hold the literal text {origin}, which sendText replaces when the entry
 * is sent.
 */
import { publishedApp } from '../../src/config/settings';
import type { PipesEntry } from '../../src/core/types/feed';
import { type Clip, clips } from '../content/clips';
import { type Episode, hasLargePicture, type Programme } from '../content/programmes';

/** The clips of a programme's episodes, in turn. Every row has a film that is long enough to be resumed. */
const EPISODE_CLIPS: readonly Clip[] = [clips.stroll, clips.tracks, clips.long];

export function episodeEntry(programme: Programme, episode: Episode, index: number): PipesEntry {
  // The clips repeat after three episodes: index 3 gets 3 % 3 = 0, the first clip again. It is
  // episode number 4, and free because its index is odd.
  const clip = EPISODE_CLIPS[index % EPISODE_CLIPS.length] as Clip;
  const entry = playable(episode.id, episode.title, episode.summary, 'video', clip, episode.id, {
    genre: programme.genre,
    section: programme.title,
    free: index % 2 === 1,
    hqme: true,
    series_id: programme.id,
    series_title: programme.title,
    episode_number: index + 1,
    play_next_feed_url: `{origin}/feeds/next/${episode.id}.json`,
  });
  // Encoded as a whole, so that the inner link's ? and & stay inside the link parameter. {origin}
  // is added outside, because encoded braces would no longer be found.
  const deepLink = encodeURIComponent(`${publishedApp.urlScheme}://open?type=series&id=${programme.id}`);
  return { ...entry, link: { href: `{origin}/?link=${deepLink}`, rel: 'alternate' } };
}

export function playable(
  id: string,
  title: string,
  summary: string,
  type: string,
  clip: Clip,
  picture: string,
  extensions: Readonly<Record<string, unknown>> = {},
): PipesEntry {
  // The caller's extensions come last, so a duration among them replaces the clip's.
  return {
    ...texts({ id, title, summary }),
    type: { value: type },
    content: { src: `{origin}/clips/${clip.file}`, type: clip.type },
    media_group: images(picture),
    extensions: { duration: clip.duration, ...extensions },
  };
}

export const texts = ({ id, title, summary }: Episode) => ({ id, title, summary });

export const images = (picture: string) => [
  {
    type: 'image',
    media_item: [
      { key: 'image_base', src: `{origin}/pictures/${picture}.jpg` },
      { key: 'thumbnail-small', src: `{origin}/pictures/small/${picture}.jpg` },
      ...(hasLargePicture(picture)
        ? [{ key: 'image_large', src: `{origin}/pictures/large/${picture}.jpg` }]
        : []),
    ],
  },
];
