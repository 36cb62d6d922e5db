import {
  type SyntheticEvent,
  useCallback,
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
import { loadOpener } from '../browser/player/loadOpener';
import type { Stream, StreamReports } from '../browser/player/stream';
import subtitles from '../browser/player/subtitles.css?inline';
import { returnVideo, takeVideo } from '../browser/player/videoElement';
import type { PlayerViewEventName, PlayerViewProps } from './PlayerView.types';

// added once, before any film starts: after each new style sheet, a browser recalculates the whole page
document.head.append(Object.assign(document.createElement('style'), { textContent: subtitles }));

/** Plays an entry in a `video` element, with the props and events of the native player view. */
export function PlayerView(props: PlayerViewProps) {
  const { entry, paused, muted, volume, rate, seek, style, ref } = props;
  const { src: address, type } = entry.content ?? {};
  // read only when the entry changes: a download that completes during playback must not interrupt the film
  const src = useMemo(() => storedFilm(entry.id) ?? address, [entry.id, address]);
  const video = useRef<HTMLVideoElement>(null);
  const placeVideo = useCallback((parent: HTMLElement | null) => {
    const element = takeVideo();
    parent?.append(element);
    video.current = element;
    return () => {
      video.current = null;
      element.remove();
      returnVideo(element);
    };
  }, []);
  const [stream, setStream] = useState<Stream>();
  /** The same stream, available before the next rendering: a cached stream may load earlier than that. */
  const opened = useRef<Stream>(undefined);
  const hasLoaded = useRef(false);
  const buffering = useRef<boolean>(undefined);
  /** The film's time that was last reported or requested. */
  const lastTime = useRef(0);
  /** Whether the app has received the report that the film plays. An interruption changes nothing. */
  const isPlaying = useRef(false);
  const [hasPicture, setHasPicture] = useState(false);

  const report = useEffectEvent((name: PlayerViewEventName, nativeEvent: object = {}) => {
    // after the player has closed, its element still sends events about the removed stream
    if (video.current) props[name]({ nativeEvent });
  });
  const reportBuffering = (next: boolean) => {
    if (buffering.current === next) return;
    buffering.current = next;
    report(next ? 'onBufferStart' : 'onBufferComplete');
  };

  const reportStandstill = useEffectEvent(() => {
    if (!paused) reportBuffering(true);
  });

  useImperativeHandle(ref, () => ({ playerClose: () => video.current?.pause() }), []);

  // A browser that forbids autoplay leaves the player paused, which is reported. It may load nothing before the
  // viewer starts the film, so it does not wait for data. An aborted start is not reported, because another
  // start follows.
  const playOrPause = useEffectEvent(() => {
    if (paused) return video.current?.pause();
    video.current?.play().catch((error: Error) => {
      if (error.name !== 'NotAllowedError') return;
      reportBuffering(false);
      report('eventVideoPause');
    });
  });

  // a layout effect, which plays without waiting for another rendering: the first picture appears sooner
  useLayoutEffect(() => {
    if (!src) return undefined;
    let left = false;
    const reports: StreamReports = {
      onError: (message) => report('onVideoError', { message }),
      onBitrate: (bitrate) => report('onBitRateChange', { bitrate }),
      onStandstill: () => reportStandstill(),
    };

    loadOpener(src, type)
      .then((open) => {
        if (left || !video.current) return;
        opened.current = open(video.current, src, reports);
        playOrPause();
        setStream(opened.current);
      })
      .catch((error: Error) => reports.onError(error.message));

    return () => {
      left = true;
      opened.current?.release();
      opened.current = undefined;
      hasLoaded.current = false;
      isPlaying.current = false;
      lastTime.current = 0;
      // an element keeps a time that was requested before its film had loaded, and would begin the next film there
      if (video.current) video.current.currentTime = 0;
      setStream(undefined);
      setHasPicture(false);
    };
  }, [src, type]);

  // Other hosts may find a film by its entry's id, a browser needs the address. The report waits until all
  // effects have run, because the app does not receive errors before.
  useEffect(() => {
    if (!src) queueMicrotask(() => report('onVideoError', { message: 'There is no source' }));
  }, [src]);

  // a layout effect: a normal effect could first run after the stream has opened, and start it a second time
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each change of `paused`
  useLayoutEffect(() => {
    if (opened.current) playOrPause();
  }, [paused]);

  useEffect(() => {
    if (!video.current) return;
    video.current.muted = muted ?? false;
    // Volume 0 means that no volume is set. Only `muted` silences the film.
    if (volume) video.current.volume = volume;
    if (rate > 0) video.current.playbackRate = rate;
  }, [muted, volume, rate]);

  useEffect(() => {
    if (!video.current || !Number.isFinite(seek.time)) return;
    lastTime.current = seek.time ?? 0;
    video.current.currentTime = lastTime.current;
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

  const reportLoad = (element: HTMLVideoElement) => {
    if (hasLoaded.current) {
      // after an interruption the same film has loaded again: it is paused at its beginning, with other tracks
      element.currentTime = lastTime.current;
      playOrPause();
      setStream((same) => same && { ...same });
      return;
    }
    hasLoaded.current = true;
    report('onVideoLoad', {
      duration: durationOf(element),
      // Always 0, because the app recognises a new start by this value. A live stream would otherwise report
      // its latest position.
      currentPosition: 0,
      textTracks: opened.current?.textTracks() ?? [],
      audioTracks: opened.current?.audioTracks() ?? [],
    });
  };

  return (
    <View style={[style, styles.centred, hasPicture && styles.behindPicture]}>
      {/* captures the events of the video, because they do not bubble */}
      <div
        ref={placeVideo}
        style={{ display: 'contents' }}
        onLoadedMetadataCapture={withVideo(reportLoad)}
        onLoadedDataCapture={withVideo(({ videoWidth }) => setHasPicture(videoWidth > 0))}
        onWaitingCapture={() => reportBuffering(true)}
        onCanPlayCapture={() => reportBuffering(false)}
        onPlayingCapture={() => {
          reportBuffering(false);
          if (!isPlaying.current) report('onPlaybackResume');
          isPlaying.current = true;
        }}
        onPauseCapture={withVideo((element) => {
          // Chromium itself pauses a film whose connection has broken. It must report when the viewer does so.
          if (element.error && !paused) return playOrPause();
          isPlaying.current = false;
          // this event comes late: the film may already be playing again
          if (element.paused && !element.ended) report('eventVideoPause');
        })}
        onTimeUpdateCapture={withVideo((element) => {
          // a film that loads again has no duration yet
          if (element.readyState < HTMLMediaElement.HAVE_METADATA) return;
          // Browsers also send this event while the film waits for data, which is no progress. WebKit may not
          // report that the film goes on, but then its time does.
          const standsStill = Math.abs(element.currentTime - lastTime.current) < 0.5;
          if (standsStill && element.readyState < HTMLMediaElement.HAVE_FUTURE_DATA) return;
          reportBuffering(false);
          lastTime.current = element.currentTime;
          report('onVideoProgress', {
            currentTime: lastTime.current,
            playableDuration: durationOf(element),
          });
        })}
        onRateChangeCapture={withVideo(({ playbackRate }) =>
          report('onPlaybackRateChange', { playbackRate }),
        )}
        onStalledCapture={() => report('onPlaybackStalled')}
        onEndedCapture={() => report('onVideoEnd')}
        onErrorCapture={withVideo(({ error }) => {
          // without an error of the film itself, only a subtitle track has failed
          if (!error) return;
          if (opened.current?.reloadIfInterrupted?.()) return;
          report('onVideoError', { message: error.message || 'Cannot play this stream' });
        })}
      />
    </View>
  );
}

const withVideo =
  (handle: (element: HTMLVideoElement) => void) =>
  ({ target }: SyntheticEvent) =>
    handle(target as HTMLVideoElement);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  behindPicture: { backgroundColor: 'black' },
});

/** In seconds. Live streams, which have no end, get the duration 0. */
const durationOf = ({ duration }: HTMLVideoElement): number => (Number.isFinite(duration) ? duration : 0);
