import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** One subtitle or audio track. `type` contains "text" or "audio". */
export interface MediaTrack {
  readonly index: number;
  readonly language: string;
  readonly title: string;
  readonly type: string;
}

/** Every event arrives as {nativeEvent: data}. */
const PLAYER_VIEW_EVENTS = [
  'onPlayerSessionEnd',
  'onPlayerSessionStart',
  'onBufferComplete',
  'onBufferStart',
  'onPlaybackResume',
  'onPlayerSeekComplete',
  'onPlayerSeekStart',
  'onVideoEnd',
  'onVideoError',
  'eventVideoPause',
  'onPlayerNext',
  'onPlayerStop',
  'onPlayerPrevious',
  'onAdBegin',
  'onAdBreakBegin',
  'onAdBreakEnd',
  'onAdEnd',
  'onAdError',
  'onAdRequest',
  'onAdClicked',
  'onPlaybackStalled',
  'onVideoBuffer',
  'onBitRateChange',
  'onVideoLoad',
  'onVideoProgress',
  'onPlaybackRateChange',
] as const;
export type PlayerViewEventName = (typeof PLAYER_VIEW_EVENTS)[number];

interface PlayerViewEvent {
  readonly nativeEvent: unknown;
}
export type PlayerViewEvents = Readonly<Record<PlayerViewEventName, (event: PlayerViewEvent) => void>>;

interface PlayerViewSettings {
  readonly entry: {
    readonly id?: string | number;
    readonly content?: { readonly src?: string; readonly type?: string };
  };
  readonly autoplay?: boolean;
  readonly paused: boolean;
  readonly muted?: boolean;
  readonly volume?: number;
  readonly rate: number;
  /** Each new object starts a seek, even if its values are the same. */
  readonly seek: { readonly time?: number; readonly tolerance?: number };
  readonly fullscreen?: boolean;
  readonly inline?: boolean;
  readonly nowPlayingEnabled: boolean;
  readonly audioTrackLanguage: string;
  readonly audioTrackTitle?: string;
  readonly showNativeSubtitles: boolean;
  readonly subtitlesLanguage: string;
  readonly subtitlesTrackTitle?: string | null;
  readonly selectedAudioTracks?: object;
  readonly selectedTextTracks?: object;
  readonly textTracks?: readonly object[];
  readonly customFontConfiguration: Readonly<Record<string, unknown>>;
  /** The last remote-control key: a value, not a handler. */
  readonly onKeyChanged: object;
  readonly style?: StyleProp<ViewStyle>;
}

export interface PlayerViewHandle {
  /** Asks the host to end playback. Hosts without this command ignore it. */
  playerClose(): void;
}

export type PlayerViewProps = PlayerViewSettings &
  PlayerViewEvents & { readonly ref?: Ref<PlayerViewHandle> };
