/*
 * Turns loosely typed settings into the AudioConfiguration that the audio views draw from. Each
 * setting is looked up in the entry, then in the plugin's configuration, then in DEFAULTS.
 */
import type { PipesEntry } from '../../../core/types/feed';
import { getPlatform } from '../../../core/utils/platform';
import type { PlayerConfiguration } from '../types';

const DEFAULTS: PlayerConfiguration = {
  audio_player_title_color: 'white',
  audio_player_summary_color: 'white',
  audio_player_background_color: 'black',
  audio_player_artwork_aspect_ratio: '1:1',
  audio_player_rtl: false,
};

/** The prefix of the font settings, by platform. Phones have no font settings. */
const FONT_PREFIXES: Readonly<Record<string, string>> = {
  lg_tv: 'lg_tv',
  samsung_tv: 'samsung_tv',
  tvos: 'tv_os',
  android_tv: 'android_tv',
};

export interface AudioText {
  readonly fontFamily?: string;
  readonly fontSize?: number;
}

export interface AudioConfiguration {
  readonly titleColor: string;
  readonly summaryColor: string;
  readonly backgroundColor: string;
  readonly backgroundImage?: string;
  readonly artworkAspectRatio: string;
  readonly channelIcon?: string;
  readonly isRTL: boolean;
  readonly title: AudioText;
  readonly summary: AudioText;
  readonly runTime: AudioText;
}

/** The look of the audio player. Settings in the entry's extensions win over the plugin's configuration. */
export function getAudioConfiguration(
  entry: PipesEntry,
  configuration: PlayerConfiguration,
): AudioConfiguration {
  // An empty, zero or false value counts as not set, and the next source is asked. The cast to T
  // checks nothing.
  const value = <T>(key: string) => (entry.extensions?.[key] || configuration[key] || DEFAULTS[key]) as T;
  const prefix = FONT_PREFIXES[getPlatform()];
  // On tvOS, 'title' reads `tv_os_audio_player_title_font_size`: "40" gives 40, while a missing,
  // zero or non-numeric size gives undefined, so that the view can use its own. Platforms without
  // a prefix get an empty record.
  const text = (name: string): AudioText => {
    if (!prefix) return {};
    const size = Number(value(`${prefix}_audio_player_${name}_font_size`));
    return { fontFamily: value(`${prefix}_audio_player_${name}_font_family`), fontSize: size || undefined };
  };

  // Images have no default and may be undefined. For `isRTL`, only the texts '1' and 'true' and
  // the boolean true count; the number 1 does not.
  return {
    titleColor: value('audio_player_title_color'),
    summaryColor: value('audio_player_summary_color'),
    backgroundColor: value('audio_player_background_color'),
    backgroundImage: value('audio_player_background_image'),
    artworkAspectRatio: value('audio_player_artwork_aspect_ratio'),
    channelIcon: value('audio_player_channel_icon'),
    isRTL: ['1', 'true', true].includes(value('audio_player_rtl')),
    title: text('title'),
    summary: text('summary'),
    runTime: text('run_time'),
  };
}
