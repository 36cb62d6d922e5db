import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { storedFilm } from '../browser/downloads/storedFilm';
import { openStream } from '../browser/player/openStream';
import type { Stream } from '../browser/player/stream';
import subtitles from '../browser/player/subtitles.css?inline';
import type { PlayerViewEventName, PlayerViewProps } from './PlayerView.types';

// once, and before a film starts: with every new style a browser looks at the whole page again
document.head.append(Object.assign(document.createElement('style'), { textContent: subtitles }));

/** As high as its picture, so that subtitles stand in it and not below. */
const PICTURE = { width: '100%', height: 'auto', maxHeight: '100%', objectFit: 'contain' } as const;

/** The host's player over the page's video element. */
export function PlayerView(props: PlayerViewProps) {
  const { entry, paused, muted, volume, rate, seek, style, ref } = props;
  const { src: address, type } = entry.content ?? {};
  // read once: a copy that comes while the film runs doesn't interrupt it
  const src = useMemo(() => storedFilm(entry.id) ?? address, [entry.id, address]);
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<Stream>();
  /** Known at once: a cached stream may load before the next drawing. */
  const opened = useRef<Stream>(undefined);
  const buffering = useRef(false);
  /** Asked to play, and without a picture that moves. */
  const isStarting = useRef(false);
  const [hasPicture, setHasPicture] = useState(false);

  const report = useEffectEvent((name: PlayerViewEventName, nativeEvent: object = {}) => {
    // the element of a closed player still tells that it was emptied, and is at its start
    if (video.current) props[name]({ nativeEvent });
  });
  const reportBuffering = (next: boolean) => {
    if (buffering.current === next) return;
    buffering.current = next;
    report(next ? 'onBufferStart' : 'onBufferComplete');
  };

  useImperativeHandle(ref, () => ({ playerClose: () => video.current?.pause() }), []);

  // A browser that refuses to start by itself leaves the player paused; an aborted start is followed by another.
  const playOrPause = useEffectEvent(() => {
    if (paused) return video.current?.pause();
    video.current?.play().catch((error: Error) => {
      if (error.name === 'NotAllowedError') report('eventVideoPause');
    });
  });

  // before the page is painted, and played without another drawing: the first picture comes sooner
  useLayoutEffect(() => {
    const element = video.current;
    if (!element || !src) return undefined;
    let left = false;

    openStream(
      element,
      { src, type },
      {
        onError: (message) => report('onVideoError', { message }),
        onBitrate: (bitrate) => report('onBitRateChange', { bitrate }),
      },
    ).then(
      (ready) => {
        if (left) return ready.release();
        opened.current = ready;
        playOrPause();
        setStream(ready);
      },
      (error: Error) => report('onVideoError', { message: error.message }),
    );

    return () => {
      left = true;
      opened.current?.release();
      opened.current = undefined;
      setStream(undefined);
      setHasPicture(false);
    };
  }, [src, type]);

  // other hosts may find a film by its entry's id. The app hears of errors once all effects have run
  useEffect(() => {
    if (!src) queueMicrotask(() => report('onVideoError', { message: 'There is no source' }));
  }, [src]);

  // at once: later, the first one would come after the stream has opened, and play it again
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of `paused` is a wish
  useLayoutEffect(() => {
    if (opened.current) playOrPause();
  }, [paused]);

  useEffect(() => {
    if (!video.current) return;
    video.current.muted = muted ?? false;
    // Volume 0 means that nobody has set one: silence is what `muted` is for.
    if (volume) video.current.volume = volume;
    if (rate > 0) video.current.playbackRate = rate;
  }, [muted, volume, rate]);

  useEffect(() => {
    if (!video.current || !Number.isFinite(seek.time)) return;
    // the app takes every seek for done: what the new place waits for is told anew
    buffering.current = false;
    video.current.currentTime = seek.time ?? 0;
  }, [seek]);

  const { showNativeSubtitles, subtitlesLanguage, subtitlesTrackTitle } = props;
  useEffect(() => {
    stream?.selectText(
      showNativeSubtitles ? { language: subtitlesLanguage, title: subtitlesTrackTitle } : null,
    );
  }, [stream, showNativeSubtitles, subtitlesLanguage, subtitlesTrackTitle]);

  const { audioTrackLanguage, audioTrackTitle } = props;
  useEffect(() => {
    stream?.selectAudio({ language: audioTrackLanguage, title: audioTrackTitle });
  }, [stream, audioTrackLanguage, audioTrackTitle]);

  const reportLoad = ({ currentTarget }: { currentTarget: HTMLVideoElement }) =>
    report('onVideoLoad', {
      duration: durationOf(currentTarget),
      // A live stream starts at its edge; the app knows a fresh start by position 0.
      currentPosition: 0,
      textTracks: opened.current?.textTracks() ?? [],
      audioTracks: opened.current?.audioTracks() ?? [],
    });

  return (
    <View style={[style, styles.centred, hasPicture && styles.behindPicture]}>
      {/* biome-ignore lint/a11y/useMediaCaption: the stream brings its own tracks */}
      <video
        ref={video}
        playsInline
        style={PICTURE}
        onLoadStart={() => reportBuffering(true)}
        onLoadedMetadata={reportLoad}
        onLoadedData={({ currentTarget }) => setHasPicture(currentTarget.videoWidth > 0)}
        onWaiting={() => reportBuffering(true)}
        onCanPlay={() => reportBuffering(false)}
        onPlay={() => {
          isStarting.current = true;
        }}
        onPlaying={() => {
          reportBuffering(false);
          if (isStarting.current) report('onPlaybackResume');
          isStarting.current = false;
        }}
        onPause={({ currentTarget }) => {
          isStarting.current = false;
          // told late: it may play again by now
          if (currentTarget.paused && !currentTarget.ended) report('eventVideoPause');
        }}
        onTimeUpdate={({ currentTarget }) => {
          // told while the film stands still, too: that is no progress
          if (buffering.current) return;
          report('onVideoProgress', {
            currentTime: currentTarget.currentTime,
            playableDuration: durationOf(currentTarget),
          });
        }}
        onRateChange={({ currentTarget }) =>
          report('onPlaybackRateChange', { playbackRate: currentTarget.playbackRate })
        }
        onStalled={() => report('onPlaybackStalled')}
        onEnded={() => report('onVideoEnd')}
        onError={({ currentTarget }) =>
          report('onVideoError', { message: currentTarget.error?.message || 'Cannot play this stream' })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  behindPicture: { backgroundColor: 'black' },
});

/** Seconds; an endless stream has the duration 0. */
const durationOf = ({ duration }: HTMLVideoElement): number => (Number.isFinite(duration) ? duration : 0);
