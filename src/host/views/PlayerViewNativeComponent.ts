/*
 * Declares the native player view for React Native's code generator: the props that go down to it,
 * the events that come back and the one command it takes. `PlayerView` renders the default export
 * and sends `playerClose` through `Commands`, using the ref of the mounted view.
 */
import type * as React from 'react';
import type { CodegenTypes, HostComponent, ViewProps } from 'react-native';
import { codegenNativeCommands, codegenNativeComponent } from 'react-native';

// React Native's code generator reads the types in this file, so they must be written out here, not imported.
type Mixed = CodegenTypes.UnsafeMixed;
/**
 * Both fields are optional, so an event may arrive without a time or a duration.
 */
type PlaybackEvent = CodegenTypes.DirectEventHandler<
  Readonly<{ currentTime?: CodegenTypes.Double; duration?: CodegenTypes.Double }>
>;

interface NativeProps extends ViewProps {
  /**
   * `Mixed` leaves the value's shape unchecked here; `PlayerViewProps` describes it for the app.
   */
  entry?: Mixed;
  autoplay?: boolean;
  paused?: boolean;
  muted?: boolean;
  volume?: CodegenTypes.Double;
  rate?: CodegenTypes.Double;
  /**
   * An object with equal values does not reach the view again, so `PlayerView` alternates the
   * tolerance of repeated seeks, for example 1, then 1.001, then 1.
   */
  seek?: Readonly<{ time?: CodegenTypes.Double; tolerance?: CodegenTypes.Double }>;
  fullscreen?: boolean;
  inline?: boolean;
  nowPlayingEnabled?: boolean;
  audioTrackLanguage?: string;
  audioTrackTitle?: string;
  showNativeSubtitles?: boolean;
  subtitlesLanguage?: string;
  subtitlesTrackTitle?: string;
  selectedAudioTracks?: Mixed;
  selectedTextTracks?: Mixed;
  textTracks?: Mixed;
  customFontConfiguration?: Mixed;
  /**
   * Declared as data despite its prefix: with an event handler type, the generator would expect
   * the view to send it.
   */
  onKeyChanged?: Mixed;

  onVideoLoad?: CodegenTypes.DirectEventHandler<
    Readonly<{
      duration: CodegenTypes.Double;
      currentPosition: CodegenTypes.Double;
      /** A JSON text, like `audioTracks`. */
      textTracks: string;
      audioTracks: string;
    }>
  >;
  onVideoProgress?: CodegenTypes.DirectEventHandler<
    Readonly<{
      currentTime: CodegenTypes.Double;
      playableDuration?: CodegenTypes.Double;
      seekableDuration?: CodegenTypes.Double;
    }>
  >;
  onPlaybackRateChange?: CodegenTypes.DirectEventHandler<Readonly<{ playbackRate: CodegenTypes.Double }>>;
  onVideoBuffer?: CodegenTypes.DirectEventHandler<Readonly<{ isBuffering: boolean }>>;
  onVideoError?: CodegenTypes.DirectEventHandler<Readonly<{ message: string }>>;
  onBitRateChange?: CodegenTypes.DirectEventHandler<Readonly<{ bitrate?: CodegenTypes.Double }>>;
  onVideoEnd?: PlaybackEvent;
  onPlaybackResume?: PlaybackEvent;
  eventVideoPause?: PlaybackEvent;
  onPlaybackStalled?: PlaybackEvent;
  onBufferStart?: PlaybackEvent;
  onBufferComplete?: PlaybackEvent;
  onPlayerSeekStart?: PlaybackEvent;
  onPlayerSeekComplete?: PlaybackEvent;
  onPlayerNext?: PlaybackEvent;
  onPlayerPrevious?: PlaybackEvent;
  onPlayerStop?: PlaybackEvent;
  onPlayerSessionStart?: PlaybackEvent;
  onPlayerSessionEnd?: PlaybackEvent;
  onAdBegin?: PlaybackEvent;
  onAdBreakBegin?: PlaybackEvent;
  onAdBreakEnd?: PlaybackEvent;
  onAdEnd?: PlaybackEvent;
  onAdError?: PlaybackEvent;
  onAdRequest?: PlaybackEvent;
  onAdClicked?: PlaybackEvent;
}

/**
 * A command needs a mounted view, so `PlayerView` calls it only while its ref is set.
 */
interface NativeCommands {
  playerClose: (view: React.ComponentRef<HostComponent<NativeProps>>) => void;
}

/** Hosts ignore a command that their view does not know. */
export const Commands: NativeCommands = codegenNativeCommands<NativeCommands>({
  supportedCommands: ['playerClose'],
});

/**
 * The native side must register its view under exactly this name, so the two can only change
 * together.
 */
export default codegenNativeComponent<NativeProps>('LumenoDefaultPlayerView') as HostComponent<NativeProps>;
