import type { MediaTrack } from './views/PlayerView.types';

/** The language and title of the track that the viewer chose. */
export interface TrackChoice {
  readonly language?: string | null;
  readonly title?: string | null;
}

/**
 * The track that plays, and that is marked in a list of tracks. Several tracks may have the same title, so the
 * language decides between tracks with the chosen title. If no track has this title, the language alone decides.
 * The languages "en" and "en-US" match.
 */
export function selectedTrack<Track extends Partial<MediaTrack>>(
  tracks: readonly Track[],
  { language, title }: TrackChoice,
): Track | undefined {
  const titled = title ? tracks.filter((track) => track.title === title) : [];
  if (!language) return titled[0];
  const candidates = titled.length > 0 ? titled : tracks;
  return (
    candidates.find((track) => track.language === language) ??
    candidates.find((track) => mainLanguage(track.language) === mainLanguage(language)) ??
    titled[0]
  );
}

const mainLanguage = (language: string | null | undefined) => language?.split('-')[0];
