import type { PlayerTrack } from '../core/types';

/** The language and title of the track that the viewer chose. */
export interface TrackChoice {
  readonly language: string | undefined;
  readonly title: string | null | undefined;
}

/**
 * The track to mark in a list. Several tracks may have the same language or the same title, so a track that has
 * both comes first. The title of a track in the previous film may be missing here: then the language decides.
 */
export function selectedTrack(
  tracks: readonly PlayerTrack[],
  { language, title }: TrackChoice,
): PlayerTrack | undefined {
  const hasLanguage = (track: PlayerTrack) => track.language === language;
  const titled = title ? tracks.filter((track) => track.title === title) : [];
  return titled.find(hasLanguage) ?? titled[0] ?? tracks.find(hasLanguage);
}
