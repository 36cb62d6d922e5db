/*
 * Stands between the app and the host's player view. Commands do not call the view for playback;
 * they replace the state, and the component that subscribes passes it on as props. Events come
 * back through `viewEvents`, update the same state, and go on to analytics and to the callbacks in
 * the latest props. `present` must run before any analytics are posted, and `leave` ends them.
 */
import { isEqual, uniqWith } from 'es-toolkit';
import { createRef } from 'react';
import { GENERAL_EVENT, PLAYBACK_EVENT } from '../../core/analytics/playerEvents';
import type { ActionPluginContext } from '../../core/types/plugin';
import { parseJsonIfNeeded } from '../../core/utils/json';
import { getLanguageCode } from '../../core/utils/localization';
import { signal } from '../../core/utils/observable';
import { isTV } from '../../core/utils/platform';
import type { PlayerViewEvents, PlayerViewHandle } from '../../host/views/PlayerView.types';
import { mayPlay, playsInBackground } from '../core/mayPlay';
import { playerManager } from '../core/playerManager';
import { SoughtPlace } from '../core/SoughtPlace';
import type {
  LanguageSelection,
  NativePlayerEvent,
  PlayerConfiguration,
  PlayerPluginProps,
  PlayerStateSnapshot,
  PlayerTrack,
  RegisteredPlayer,
} from '../core/types';
import { handleAnalyticEvent } from './analyticsTracker';
import { SEEK_TIME } from './constants';
import { NATIVE_REPORTS, reportOf } from './nativeReports';

/**
 * Without a `state`, the cast device counts as not connected.
 */
export type CastActionContext = ActionPluginContext & {
  readonly state?: { readonly connected?: boolean; readonly friendlyStatus?: string };
};

export interface SessionProps extends PlayerPluginProps {
  readonly pluginConfiguration: PlayerConfiguration;
  readonly castAction?: CastActionContext;
  /**
   * Copied into the first state only. Whether a film goes on in the background is decided from
   * `pluginConfiguration`.
   */
  readonly nowPlayingEnabled?: boolean;
}

type State = PlayerStateSnapshot;
/**
 * Nothing here is checked against the host's data, so the handlers cast each field that they read.
 */
type EventData = Readonly<Record<string, unknown>>;

/** The view renders again only when one of these fields changes, and not for every new playback time. */
const DRAWN_FIELDS = [
  'audioTrackLanguage',
  'audioTrackTitle',
  'isAd',
  'keyEvent',
  'paused',
  'rate',
  'seek',
  'showControls',
  'showNativeSubtitles',
  'subtitlesLanguage',
  'subtitlesTrackTitle',
] as const satisfies readonly (keyof State)[];

/**
 * Stands in `subtitlesLanguage` in place of a language code and must match the locale that callers
 * pass, including its capital letter.
 */
const SUBTITLES_OFF = 'Off';

/** Controls the host's player view: keeps the playback state, sends commands, handles the view's events. */
export class PlayerSession implements RegisteredPlayer {
  /**
   * Empty while a cast device is connected, because the view is not mounted then.
   */
  readonly view = createRef<PlayerViewHandle>();
  /**
   * Built once, so the view gets the same handlers on each render. They look up `this.props` when
   * called and so reach the latest callbacks.
   */
  readonly viewEvents: PlayerViewEvents;

  /**
   * Replaced as a whole by `update` and not changed in place, so a snapshot handed out earlier
   * stays as it was.
   */
  private state: State;
  /**
   * May lag behind `state` in fields that are not drawn, such as `currentTime`.
   */
  private drawn: State;
  /**
   * Must stay above `subscribe`, whose initial value is read from it: class fields are set in the
   * order in which they are written.
   */
  private readonly changes = signal();
  private presented = false;
  /** Whether `onLoad` has been called for the current entry. */
  private playbackStarted = false;
  /**
   * The time at which casting began or ended, kept until the next load. Null means that the
   * connection has not changed since the last load.
   */
  private lastCastTimePosition: number | null = null;
  private readonly sought = new SoughtPlace();
  /**
   * Values of the latest load, used when no progress report has given any yet.
   */
  private lastLoad: { readonly duration?: number; readonly position?: number } = {};

  constructor(private props: SessionProps) {
    this.state = initialState(props);
    this.drawn = this.state;
    this.viewEvents = this.createViewEvents();
  }

  subscribe = this.changes.subscribe;
  /** The state at the last change of one of the `DRAWN_FIELDS`. */
  getDrawnState = (): State => this.drawn;

  present(): void {
    this.playbackStarted = false;
    this.setLanguage();
    // Set before the post, which would otherwise be dropped.
    this.presented = true;
    this.post(GENERAL_EVENT.player_presented);
  }
  leave(): void {
    // Posted while `presented` is still true, for the same reason as in `present`.
    this.post(GENERAL_EVENT.player_closed);
    this.playbackStarted = false;
    this.presented = false;
  }
  /** Takes the props of the latest render. */
  receive(props: SessionProps): void {
    const former = this.props;
    this.props = props;
    // `getState` and `getPluginConfiguration` read these two from the props, so no `update` would
    // tell subscribers about the change.
    if (former.pluginConfiguration !== props.pluginConfiguration || former.fullscreen !== props.fullscreen) {
      this.changes.send();
    }
    if (isCasting(former) !== isCasting(props)) {
      this.lastCastTimePosition = this.state.currentTime;
    }
    // An equal copy of the entry is the same film. Only a real difference allows `onLoad` and the
    // next end to count again.
    if (former.entry !== props.entry && !isEqual(former.entry, props.entry)) {
      this.playbackStarted = false;
      this.update({ displayOverlay: false });
    }
  }

  play(): void {
    // Asks for playback but stays paused where `mayPlay` refuses, for example in the background
    // without `nowPlayingEnabled`.
    this.update({ paused: !mayPlay(this.props.pluginConfiguration) });
  }
  pause(): void {
    this.update({ paused: true });
  }
  togglePlayPause(): void {
    this.update({ paused: !this.state.paused });
  }
  forward(): void {
    this.step(SEEK_TIME);
  }
  rewind(): void {
    this.step(-SEEK_TIME);
  }
  seeking(position: number | readonly number[], tolerance = 1): void {
    // An empty list gives NaN and ends in the error below.
    const time = Number(Array.isArray(position) ? position[0] : position);
    if (Number.isNaN(time)) {
      this.onVideoError({ nativeEvent: { message: 'Specified time is not a number' } });
      return;
    }
    this.post(PLAYBACK_EVENT.seek_start, time);
    this.seekTo(time, tolerance);
    this.post(PLAYBACK_EVENT.seek_complete, time);
  }

  toggleSubtitles(): void {
    const { subtitlesLanguage } = this.state;
    // Only switches on, and only if a language was chosen: 'fr' shows again after a load has
    // hidden it, while 'Off' stays off.
    if (subtitlesLanguage && subtitlesLanguage !== SUBTITLES_OFF) this.update({ showNativeSubtitles: true });
  }
  /**
   * Takes one of three paths. With type and locale, `{ type: 'audio', locale: 'es' }` sets
   * language and title. With type and title alone, the language stays. Anything else, such as the
   * call without arguments on each load, returns to the device's language.
   */
  setLanguage({ locale, type, title }: LanguageSelection = {}): void {
    const isText = type?.includes('text');
    const isAudio = type?.includes('audio');
    if (type && locale) {
      if (isText) {
        const showNativeSubtitles = locale !== SUBTITLES_OFF;
        const subtitlesTrackTitle = (showNativeSubtitles && title) || null;
        this.update({ subtitlesLanguage: locale, showNativeSubtitles, subtitlesTrackTitle });
      }
      // A missing title overwrites the former one, which belonged to another track.
      if (isAudio) this.update({ audioTrackLanguage: locale, audioTrackTitle: title });
    } else if (type && title) {
      if (isText) this.update({ subtitlesTrackTitle: title, showNativeSubtitles: true });
      if (isAudio) this.update({ audioTrackTitle: title });
    } else {
      // `subtitlesLanguage` is left as it is, so that `toggleSubtitles` can return to it.
      const showNativeSubtitles = !!locale && locale !== SUBTITLES_OFF;
      this.update({ audioTrackLanguage: deviceLanguage(), audioTrackTitle: undefined, showNativeSubtitles });
    }
  }

  getCurrentTime(): number | undefined {
    return this.state.currentTime || this.lastLoad.position;
  }
  /**
   * The `duration` in the state starts at 0 and would look like a real value, so it is not used
   * here. Before the first load the result is undefined.
   */
  getDuration(): number | undefined {
    return this.state.durationTime || this.lastLoad.duration;
  }
  getState(): State {
    // Builds a new object on each call, so it cannot serve as a snapshot for
    // `useSyncExternalStore`; `getDrawnState` can. The state holds `fullscreen` from the first
    // props only, hence the fresh value.
    return { ...this.state, fullscreen: !!this.props.fullscreen };
  }
  /** On phones and tablets, this player shows its own spinner. */
  disableBufferAnimation(): boolean {
    return !isTV();
  }
  getPluginConfiguration(): PlayerConfiguration {
    return this.props.pluginConfiguration;
  }
  closeNativePlayer(): void {
    this.view.current?.playerClose();
  }
  onKeyDown(keyEvent: object): void {
    this.update({ keyEvent });
  }
  appStateChange(next: string, previous: string): void {
    // The film runs on the cast device, so the state of this app must not pause or start it.
    if (playerManager.isCasting()) return;
    const goesOn = playsInBackground(this.props.pluginConfiguration);
    if (previous !== 'active' && next === 'active') this.update({ paused: false });
    if (previous === 'active' && next !== 'active' && !goesOn) this.pause();
  }

  onVideoLoad({ nativeEvent }: NativePlayerEvent): void {
    const data = readData(nativeEvent);
    const duration = parseJsonIfNeeded(data.duration) as number;
    const position = parseJsonIfNeeded(data.currentPosition) as number;
    this.lastLoad = { duration, position };
    // A place sought in the former stream would make the next step start from the wrong time.
    this.sought.forget();
    this.setLanguage();
    this.update({
      currentTime: position,
      duration,
      subtitles: readTracks(data.textTracks),
      audioTracks: readTracks(data.audioTracks),
    });

    if (!this.playbackStarted) {
      this.playbackStarted = true;
      this.props.onLoad();
    }
    const castTime = this.lastCastTimePosition;
    // Cleared so that a later load does not jump to the same place again.
    this.lastCastTimePosition = null;
    if (position === 0) {
      // Pausing on the cast device outlasts the change of player. Without a cast, `castTime` is
      // null and a former pause is not carried over.
      const wasPausedOnDevice = castTime !== null && this.state.paused;
      const paused = wasPausedOnDevice || !mayPlay(this.props.pluginConfiguration);
      if (!paused) this.props.onPlay();
      this.update({ showControls: true, paused, displayOverlay: false });
    }
    // Comes last, because the steps above reset the current time and forget sought places.
    if (castTime) this.seeking(castTime);
  }
  onVideoProgress({ nativeEvent }: NativePlayerEvent): void {
    const data = readData(nativeEvent);
    const currentTime = data.currentTime as number;
    const duration = (data.playableDuration ?? data.seekableDuration) as number | undefined;
    // Lets a report near the sought time confirm the seek, after which steps count from reported
    // times again.
    this.sought.hear(currentTime);
    // A reported time shows that the film is moving, so buffering ends. Clearing `resume` lets the
    // next resume post a play event.
    this.update({ currentTime, durationTime: duration, resume: false, buffering: false });
    this.props.onTimeUpdate({ currentTime, duration, item: this.props.entry });
  }
  /** Hosts may report the same end twice. The next end counts only after a replay or with another entry. */
  onVideoEnd({ nativeEvent }: NativePlayerEvent): void {
    if (this.state.displayOverlay) return;
    // Set before the callback: if that starts a replay at once, the flag it clears must not be set
    // again afterwards.
    this.update({ displayOverlay: true });
    this.post(PLAYBACK_EVENT.complete, nativeEvent);
    this.props.onEnded();
  }
  onVideoError({ nativeEvent }: NativePlayerEvent): void {
    this.post(PLAYBACK_EVENT.error, nativeEvent);
    this.props.onError(new Error(String(readData(nativeEvent).message)));
  }
  onVideoBuffer({ nativeEvent }: NativePlayerEvent): void {
    // Reports of buffering are ignored during a pause.
    if (this.state.paused) return;
    this.report(
      readData(nativeEvent).isBuffering === true ? 'onBufferStart' : 'onBufferComplete',
      nativeEvent,
    );
    this.props.updatePlayerState('loadstart');
  }
  onPlayerSeekStart({ nativeEvent }: NativePlayerEvent): void {
    this.report('onPlayerSeekStart', nativeEvent);
  }
  onPlayerSeekComplete({ nativeEvent }: NativePlayerEvent): void {
    this.report('onPlayerSeekComplete', nativeEvent);
  }

  private createViewEvents(): PlayerViewEvents {
    const reports = Object.keys(NATIVE_REPORTS) as (keyof typeof NATIVE_REPORTS)[];
    const reporters = reports.map((name) => [
      name,
      ({ nativeEvent }: NativePlayerEvent) => this.report(name, nativeEvent),
    ]);
    // The handlers written out below follow the spread, so they win if a name occurs in both.
    return {
      ...(Object.fromEntries(reporters) as Pick<PlayerViewEvents, keyof typeof NATIVE_REPORTS>),
      onVideoLoad: (event) => this.onVideoLoad(event),
      onVideoProgress: (event) => this.onVideoProgress(event),
      onVideoEnd: (event) => this.onVideoEnd(event),
      onVideoError: (event) => this.onVideoError(event),
      onVideoBuffer: (event) => this.onVideoBuffer(event),
      onPlaybackResume: ({ nativeEvent }) => this.resumed(nativeEvent),
      eventVideoPause: ({ nativeEvent }) => this.wasPaused(nativeEvent),
      onPlaybackRateChange: (event) => this.rateChanged(event),
      onPlaybackStalled: () => this.props.updatePlayerState('stalled'),
    };
  }

  private resumed(data: unknown): void {
    this.update({ paused: false, displayOverlay: false });
    // Posts one play event per start: `resume` stays true until the next progress report. `onPlay`
    // below is called for each report, also during an ad.
    if (!this.state.isAd && this.state.resume !== true) {
      this.update({ resume: true, buffering: false });
      this.post(PLAYBACK_EVENT.play, data);
    }
    this.props.onPlay({ nativeEvent: data });
  }
  private wasPaused(data: unknown): void {
    this.post(PLAYBACK_EVENT.pause, data);
    this.update({ paused: true });
    this.props.onPause(data);
  }
  private rateChanged(event: NativePlayerEvent): void {
    const rate = readData(event.nativeEvent).playbackRate as number;
    // The rate starts at 1, so a first report of 1 does nothing. Going from 1 to 0 and back to 1
    // calls `onPlay` once, on the way back.
    if (rate === this.state.rate) return;
    this.update(rate === 0 ? { rate } : { rate, showPoster: false });
    this.props.onRatechange?.(event);
    if (rate > 0) {
      this.update({ buffering: false });
      this.props.onPlay(event);
    }
  }

  private report(name: keyof typeof NATIVE_REPORTS, data: unknown): void {
    const { state, analytics } = reportOf(name);
    if (state) this.update(state);
    this.post(analytics, data);
  }
  private post(name: string, data: unknown = {}): void {
    // Outside the span from `present` to `leave`, events are dropped without notice.
    if (this.presented) handleAnalyticEvent(name, data, this.props.entry, this.getState());
  }
  private step(seconds: number): void {
    const duration = this.getDuration() ?? Number.POSITIVE_INFINITY;
    // Counts from the sought time while a seek is unconfirmed, then keeps the result between 0 and
    // the duration. At 596 of 600 seconds, a step of 10 gives 600.
    const time = Math.max(0, Math.min(duration, this.sought.from(this.state.currentTime) + seconds));
    this.update({ currentTime: time });
    this.seekTo(time);
  }
  private seekTo(time: number, tolerance = 1): void {
    this.sought.ask(time);
    // The new object differs from the last one even for the same time, so a repeated seek still
    // reaches the view.
    this.update({ seek: { time, tolerance } });
    // the player reports no time while it waits for data
    this.props.onTimeUpdate({
      currentTime: time,
      item: this.props.entry,
      duration: this.lastLoad.duration,
    });
  }

  private update(changes: Partial<State>): void {
    const former = this.state;
    this.state = { ...former, ...changes };
    // When the time goes from 1 to 1.25, `state` is new but `drawn` stays the same object. The
    // signal is sent either way, for subscribers that read other fields.
    if (DRAWN_FIELDS.some((field) => !Object.is(former[field], this.state[field]))) this.drawn = this.state;
    this.changes.send();
  }
}

const isCasting = ({ castAction }: SessionProps): boolean => !!castAction?.state?.connected;

const deviceLanguage = (): string => getLanguageCode() ?? 'en';

/**
 * Hosts may send an object or JSON text. Null becomes an empty object, so reading a field gives
 * undefined instead of throwing.
 */
const readData = (nativeEvent: unknown): EventData => (parseJsonIfNeeded(nativeEvent) ?? {}) as EventData;

function readTracks(value: unknown): readonly PlayerTrack[] {
  const tracks = parseJsonIfNeeded(value);
  if (!Array.isArray(tracks)) return [];
  // Single tracks may be JSON text too, so they are parsed before the comparison. Of equal tracks,
  // the first one stays.
  return uniqWith(tracks.map(parseJsonIfNeeded) as PlayerTrack[], isEqual);
}

/**
 * `durationTime` is left out, so that the duration counts as unknown. `buffering` starts as true,
 * which keeps the spinner up until the view reports otherwise, and `resume` as null, so the first
 * resume posts a play event.
 */
function initialState(props: SessionProps): State {
  return {
    audioTrackLanguage: deviceLanguage(),
    audioTracks: [],
    subtitles: [],
    subtitlesLanguage: SUBTITLES_OFF,
    showNativeSubtitles: false,
    nowPlayingEnabled: props.nowPlayingEnabled,
    autoplay: props.autoplay,
    buffering: true,
    currentTime: 0,
    displayOverlay: false,
    docked: props.docked,
    duration: 0,
    fullscreen: props.fullscreen,
    inline: props.inline,
    isAd: false,
    isModal: props.isModal,
    isTabletPortrait: props.isTabletPortrait,
    keyEvent: { keyCode: -1, code: 'NONE' },
    muted: props.muted,
    paused: !mayPlay(props.pluginConfiguration),
    rate: 1,
    resume: null,
    seek: {},
    showControls: true,
    showPoster: true,
  };
}
