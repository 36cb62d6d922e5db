import type { ComponentType, Ref } from 'react';
import type { VideoModalMode } from '../../core/navigation/types';
import type { PipesEntry } from '../../core/types/feed';
import type { Size } from '../../core/utils/deviceShape';
import type { EventHandler } from '../../core/utils/subscriber';

/** One audio or subtitle track, as the host's player lists it. */
export interface PlayerTrack {
  readonly index?: number;
  readonly language?: string;
  readonly title?: string;
  readonly type?: string;
}

/** What a viewer chose in a list of tracks. `type` contains "text" or "audio". */
export interface LanguageSelection {
  readonly type?: string;
  readonly locale?: string;
  readonly title?: string;
}

/** The player plugin's settings, by the keys of its manifest. */
export type PlayerConfiguration = Readonly<Record<string, unknown>>;

/** What a player plugin is given. It answers through the callbacks and by the `RegisteredPlayer` its ref holds. */
export interface PlayerPluginProps {
  readonly ref?: Ref<RegisteredPlayer>;
  readonly source: { readonly uri: string | null; readonly entry: PipesEntry };
  readonly entry: PipesEntry;
  readonly playableItem: PipesEntry;
  readonly pluginConfiguration?: PlayerConfiguration;
  readonly playerEvent: (name: PlayerManagerEvent, ...args: unknown[]) => void;
  readonly mode: VideoModalMode;
  readonly fullscreen: boolean;
  readonly inline: boolean;
  readonly docked?: boolean;
  readonly isModal?: boolean;
  readonly isTabletPortrait?: boolean;
  readonly style: Size;
  /** Whether the player draws controls of its own. */
  readonly controls: boolean;
  readonly autoplay: boolean;
  readonly muted: boolean;
  readonly paused: boolean;
  readonly rate: number;
  readonly volume: number;
  readonly selectedAudioTracks: object;
  readonly selectedTextTracks: object;
  readonly textTracks: readonly object[];
  readonly isRunningPlayNext: boolean;
  readonly onDismissPlayNext: () => void;
  readonly onClosePlayNext: () => void;
  readonly toggleFullscreen?: (change: { fullscreen?: boolean }) => void;
  readonly onTimeUpdate: (update: PlayerTimeUpdate) => void;
  readonly onLoad: () => void;
  readonly onPlay: (event?: unknown) => void;
  readonly onPause: (data: unknown) => void;
  readonly onEnded: () => void;
  readonly onError: (error: Error) => void;
  readonly onRatechange?: (event: unknown, data?: { readonly playbackRate?: number }) => void;
  readonly onVideoBuffer: (event: unknown) => void;
  readonly updatePlayerState: (event: unknown) => void;
}

/** What the player hands its transport controls. */
export interface PlayerControlsProps {
  readonly playerContent: PipesEntry;
  readonly configuration: PlayerConfiguration;
  readonly playerDimensions: Size;
  readonly inline?: boolean;
  readonly docked?: boolean;
  readonly isModal?: boolean;
  readonly isRunningPlayNext?: boolean;
  readonly onDismissPlayNext?: () => void;
  /** Stands above the transport buttons: the cast device's state. */
  readonly extraInfoText?: string;
  /** Drawn before the buttons at the top right. */
  readonly extraButtons?: readonly ComponentType[];
  readonly controlsAlwaysVisible?: boolean;
}

/** Payload of every "timeupdate" event, in seconds. */
export interface PlayerTimeUpdate {
  readonly currentTime: number;
  readonly duration?: number;
  readonly item?: PipesEntry;
}

interface SeekRequest {
  readonly time: number;
  readonly tolerance: number;
}

export interface PlayerStateSnapshot {
  readonly audioTrackLanguage: string;
  readonly audioTracks: readonly PlayerTrack[];
  readonly audioTrackTitle?: string;
  readonly subtitles: readonly PlayerTrack[];
  /** Where a player in a page keeps its subtitles, if not there. */
  readonly textTracks?: readonly PlayerTrack[];
  readonly subtitlesLanguage: string;
  readonly subtitlesTrackTitle?: string | null;
  readonly showNativeSubtitles: boolean;
  readonly nowPlayingEnabled?: boolean;
  readonly autoplay?: boolean;
  readonly buffering: boolean;
  readonly currentTime: number;
  readonly displayOverlay: boolean;
  readonly docked?: boolean;
  readonly duration: number;
  /** The duration that the last progress report gave. */
  readonly durationTime?: number;
  readonly fullscreen?: boolean;
  readonly inline?: boolean;
  readonly isAd: boolean;
  readonly isModal?: boolean;
  readonly isTabletPortrait?: boolean;
  readonly keyEvent: object;
  readonly muted?: boolean;
  readonly paused: boolean;
  readonly rate: number;
  readonly resume: boolean | null;
  readonly seek: SeekRequest | Record<string, never>;
  readonly showControls: boolean;
  readonly showPoster: boolean;
}

/** An event of the host's player view. */
export interface NativePlayerEvent {
  readonly nativeEvent: unknown;
}

/** The player that plays now. It offers what it can; the manager passes over the rest. */
export interface RegisteredPlayer {
  /** Tells of every change in what it answers. */
  subscribe?(listener: () => void): () => void;
  appStateChange?(next: string, previous: string): unknown;
  changeSrc?(sources: readonly { src?: string }[]): void;
  changePlayable?(change: { playableItem: PipesEntry }): void;
  togglePlayPause?(): void;
  play?(): unknown;
  pause?(): unknown;
  rewind?(): void;
  forward?(): void;
  seeking?(seconds: number): void;
  toggleSubtitles?(): void;
  setLanguage?(selection?: LanguageSelection): unknown;
  getDuration?(): number | undefined;
  getCurrentTime?(): number | undefined;
  getState?(): PlayerStateSnapshot;
  getPluginConfiguration?(): Readonly<Record<string, unknown>> | undefined;
  disableBufferAnimation?(): unknown;
  closeNativePlayer?(): void;
  onVideoProgress?(event: NativePlayerEvent): void;
  onVideoLoad?(event: NativePlayerEvent): void;
  onVideoEnd?(event: NativePlayerEvent): void;
  onVideoBuffer?(event: NativePlayerEvent): void;
  onPlayerSeekStart?(event: NativePlayerEvent): void;
  onPlayerSeekComplete?(event: NativePlayerEvent): void;
  onVideoError?(event: NativePlayerEvent): void;
}

/** Playback on a cast device. */
export interface CastingReceiver {
  play?(): void;
  pause?(): void;
  seeking?(seconds: number): void;
  rewind?(seconds: number | null): void;
  forward?(seconds: number | null): void;
  close?(): void;
}

export type PlayerManagerEvent =
  | 'player_mounts'
  | 'player_unmounts'
  | 'source_changed'
  | 'player_did_close'
  | 'close'
  | 'timeupdate'
  | 'load'
  | 'play'
  | 'pause'
  | 'ended'
  | 'error'
  | 'subtitle'
  | 'toggleLock'
  | 'toggleFullscreen'
  | 'onFullscreenPlayerWillPresent'
  | 'onFullscreenPlayerDidPresent'
  | 'onFullscreenPlayerWillDismiss'
  | 'onFullscreenPlayerDidDismiss'
  | 'onExternalPlaybackChange'
  | 'onAdStateChange'
  | 'canplay'
  | 'canplaythrough'
  | 'loadeddata'
  | 'loadedmetadata'
  | 'loadstart'
  | 'playing'
  | 'progress'
  | 'ratechange'
  | 'seeked'
  | 'seeking'
  | 'stalled'
  | 'suspend'
  | 'volumechange'
  | 'waiting'
  | 'statechange';

/** Subscriptions chain. Handlers get, after the event's arguments, a function that releases them. */
export interface PlayerEventHub {
  on(name: PlayerManagerEvent, handler: EventHandler): PlayerEventHub;
  removeHandler(name: PlayerManagerEvent, handler: EventHandler): PlayerEventHub;
  invokeHandler(name: PlayerManagerEvent, ...args: unknown[]): PlayerEventHub;
}
