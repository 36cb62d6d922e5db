import type { ComponentType, Ref } from 'react';
import type { VideoModalMode } from '../../core/navigation/types';
import type { PipesEntry } from '../../core/types/feed';
import type { Size } from '../../core/utils/deviceShape';
import type { EventHandler } from '../../core/utils/subscriber';

/** An audio or subtitle track, as reported by the host's player. */
export interface PlayerTrack {
  readonly index?: number;
  readonly language?: string;
  readonly title?: string;
  readonly type?: string;
}

/** The track that the viewer chose. `type` contains "text" or "audio". */
export interface LanguageSelection {
  readonly type?: string;
  readonly locale?: string;
  readonly title?: string;
}

/** The player plugin's settings, by the keys of its manifest. */
export type PlayerConfiguration = Readonly<Record<string, unknown>>;

/** The props of a player plugin. It reports through the callbacks, and sets `ref` to a `RegisteredPlayer`. */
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
  /** Whether the player must show its own controls. */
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

/** The props that the player passes to its controls. */
export interface PlayerControlsProps {
  readonly playerContent: PipesEntry;
  readonly configuration: PlayerConfiguration;
  readonly playerDimensions: Size;
  readonly inline?: boolean;
  readonly docked?: boolean;
  readonly isModal?: boolean;
  readonly isRunningPlayNext?: boolean;
  readonly onDismissPlayNext?: () => void;
  /** Called when the controls are locked or unlocked, and with false when they are removed. */
  readonly onLockChange?: (isLocked: boolean) => void;
  /** A text above the transport buttons: the state of the cast device. */
  readonly extraInfoText?: string;
  /** Shown before the other buttons at the top right. */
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
  /** Some players in browsers list their subtitles here instead of in `subtitles`. */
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
  /** The duration from the last progress report. */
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

/** The player that is playing. All methods are optional: the player manager skips missing ones. */
export interface RegisteredPlayer {
  /** Notifies the listener whenever the player's state changes. */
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

/** An event hub. Handlers receive the event's arguments, then a function that removes the handler. */
export interface PlayerEventHub {
  on(name: PlayerManagerEvent, handler: EventHandler): PlayerEventHub;
  removeHandler(name: PlayerManagerEvent, handler: EventHandler): PlayerEventHub;
  invokeHandler(name: PlayerManagerEvent, ...args: unknown[]): PlayerEventHub;
}
