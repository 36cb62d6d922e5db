import { isWeb } from '../../../../core/utils/platform';
import { selectedTrack } from '../../../../host/selectedTrack';
import type { PlayerTrack } from '../../../core/types';
import type { LanguageData } from '../../readLanguageData';

/** Some players in browsers list their subtitles in `textTracks`. */
const subtitlesOf = ({ subtitles, textTracks }: LanguageData) => (isWeb() && textTracks) || subtitles;

const OFF: PlayerTrack = { language: 'Off', title: 'Off', type: 'text', index: -1 };

/**
 * Whether there may be tracks to choose from. If a list is missing, there may still be tracks; if it is
 * empty, there are none.
 */
export const hasTracks = (data: LanguageData | undefined): boolean =>
  !!data && [subtitlesOf(data), data.audioTracks].some((tracks) => tracks?.length !== 0);

export interface Section {
  readonly id: string;
  readonly label: string;
  readonly data: readonly PlayerTrack[];
  readonly selectedIndex: number | undefined;
}

/** The subtitle and audio tracks to choose from, with the index of the selected track. */
export function getSections(data: LanguageData | undefined): readonly Section[] {
  const subtitles = [OFF, ...((data && subtitlesOf(data)) ?? [])];
  const audioTracks = data?.audioTracks ?? [];
  return [
    {
      id: 'language-overlay-list-subtitles',
      label: 'Subtitles',
      data: subtitles,
      selectedIndex: (
        selectedTrack(subtitles, {
          language: data?.subtitlesLanguage,
          title: data?.subtitlesTrackTitle,
        }) ?? OFF
      ).index,
    },
    {
      id: 'language-overlay-list-audio',
      label: 'Audio',
      data: audioTracks,
      selectedIndex: selectedTrack(audioTracks, {
        language: data?.audioTrackLanguage,
        title: data?.audioTrackTitle,
      })?.index,
    },
  ];
}
