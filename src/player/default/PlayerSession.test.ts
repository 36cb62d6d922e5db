/*
 * Checks `PlayerSession` without rendering anything: the tests play the part of the host's view by
 * calling its event handlers, and the part of React by calling `present` and `receive`. Results
 * are read from the session's state, from the mocked callbacks and from the names of the posted
 * analytics events. The callbacks and the list of names are shared by all tests and emptied before
 * each one.
 */
import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { appStore } from '../../core/store/appStore';
import { host } from '../../host/host';
import { playerManager } from '../core/playerManager';
import { PlayerSession, type SessionProps } from './PlayerSession';

const entry = { id: 'otter', title: 'Otter', type: { value: 'video' }, content: { src: 'a.mp4' } };
/**
 * Host events carry their data under `nativeEvent`; this wraps plain data in the same shape.
 */
const native = (nativeEvent: object = {}) => ({ nativeEvent });

/**
 * Names of the analytics events, in the order in which they were sent.
 */
const posted: string[] = [];
const callbacks = {
  onTimeUpdate: vi.fn(),
  onLoad: vi.fn(),
  onPlay: vi.fn(),
  onPause: vi.fn(),
  onEnded: vi.fn(),
  onError: vi.fn(),
  onRatechange: vi.fn(),
  updatePlayerState: vi.fn(),
};

/**
 * `changes` comes last, so a test can replace the entry, the configuration or a callback. The cast
 * is needed because most props are left out.
 */
const propsOf = (changes: object = {}) =>
  ({ entry, pluginConfiguration: {}, ...callbacks, ...changes }) as unknown as SessionProps;

/**
 * `present` is part of the start because the session posts no analytics before it.
 */
function start(changes?: object) {
  const session = new PlayerSession(propsOf(changes));
  session.present();
  return session;
}

beforeEach(() => {
  appStore.set({ getState: () => ({ appData: { languageCode: 'en' } }) } as never);
  // Emptied in place, because the bridge and the tests share this one array.
  posted.length = 0;
  host.AnalyticsBridge = { postEvent: (name) => posted.push(name) };
  vi.clearAllMocks();
});

describe('loading', () => {
  it('onLoad is called once for an entry, and onPlay only when the entry loads at position 0', () => {
    const session = start();
    // Position 12 is not 0, so the branch that calls `onPlay` is skipped.
    session.onVideoLoad(native({ duration: 60, currentPosition: 12 }));
    expect([callbacks.onLoad.mock.calls.length, callbacks.onPlay.mock.calls.length]).toEqual([1, 0]);

    // The same entry loads again: `onLoad` stays at one call, while position 0 now brings the
    // first `onPlay`.
    session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
    expect([callbacks.onLoad.mock.calls.length, callbacks.onPlay.mock.calls.length]).toEqual([1, 1]);

    // Another id makes the entry unequal to the former one, which lets the next load call `onLoad`
    // again.
    session.receive(propsOf({ entry: { ...entry, id: 'seal' } }));
    session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
    expect(callbacks.onLoad).toHaveBeenCalledTimes(2);
  });

  it('tracks that arrive as JSON text are parsed, and duplicates are removed', () => {
    const session = start();
    const english = JSON.stringify({ index: 0, language: 'en', title: 'English', type: 'text/vtt' });
    // The list is JSON text, and so is each track in it, so both levels must be parsed before the
    // two tracks can be compared. Missing audio tracks become an empty list.
    session.onVideoLoad(native({ textTracks: JSON.stringify([english, english]), audioTracks: undefined }));
    expect(session.getState()).toMatchObject({ subtitles: [{ language: 'en' }], audioTracks: [] });
  });
});

it('the duration is undefined before the first load, so that the film does not count as live by mistake', () => {
  const session = start();
  expect(session.getDuration()).toBeUndefined();
  session.onVideoLoad(native({ duration: 0, currentPosition: 0 }));
  // Zero from the host must come through as 0 and not turn into undefined.
  expect(session.getDuration()).toBe(0);
});

// A step is 10 seconds. 596 + 10 is cut to the duration 600, and 6 - 10 is raised to 0. An unknown
// duration sets no upper limit, so 30 becomes 40, whereas a duration of 0 limits the result to 0.
it.each([
  { at: 596, duration: 600, command: 'forward', time: 600 },
  { at: 6, duration: 600, command: 'rewind', time: 0 },
  { at: 30, duration: undefined, command: 'forward', time: 40 },
  { at: 30, duration: 0, command: 'forward', time: 0 },
] as const)(
  '$command at $at s of $duration s seeks to $time s, and reports this time at once',
  ({ at, duration, command, time }) => {
    const session = start();
    // Without a load the session has no duration, which is the case of the third row.
    if (duration !== undefined) session.onVideoLoad(native({ duration, currentPosition: 0 }));
    session.onVideoProgress(native({ currentTime: at, playableDuration: duration }));
    session[command]();
    expect(session.getState().seek).toEqual({ time, tolerance: 1 });
    expect(callbacks.onTimeUpdate).toHaveBeenLastCalledWith({ currentTime: time, duration, item: entry });
  },
);

// Each step counts from the time asked for and not from the reported 100.2, so the target goes 90,
// 80, 70.
it('quick presses on rewind add up, even if the player still reports the old time', () => {
  const session = start();
  session.onVideoLoad(native({ duration: 600, currentPosition: 0 }));
  session.onVideoProgress(native({ currentTime: 100, playableDuration: 600 }));
  for (let step = 0; step < 3; step += 1) {
    session.rewind();
    // the player still reports the old time
    session.onVideoProgress(native({ currentTime: 100.2, playableDuration: 600 }));
  }
  expect(session.getState().seek).toMatchObject({ time: 70 });
  // 70.1 is close enough to 70 to confirm the seek. From then on the reported time counts again,
  // so forward goes from 75 to 85 and not from 70 to 80.
  session.onVideoProgress(native({ currentTime: 70.1, playableDuration: 600 }));
  session.onVideoProgress(native({ currentTime: 75, playableDuration: 600 }));
  session.forward();
  expect(session.getState().seek).toMatchObject({ time: 85 });
});

// The seek to 300 is never confirmed. Once it has lapsed, forward gives 40 + 10 = 50 instead of
// 310.
it('two seconds after an unconfirmed seek, forward counts from the time that the player reports', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const session = start();
  session.seeking(300);
  vi.advanceTimersByTime(2000);
  session.onVideoProgress(native({ currentTime: 40, playableDuration: 600 }));
  session.forward();
  expect(session.getState().seek).toMatchObject({ time: 50 });
});

it('a seek is reported to the app and to analytics, and a seek to NaN only causes an error', () => {
  const session = start();
  session.onVideoLoad(native({ duration: 90, currentPosition: 0 }));
  // Drops the event that `present` posted, so that only those of the seek are compared.
  posted.length = 0;
  // A position may come as a list, of which the first number counts.
  session.seeking([45]);
  expect(session.getState().seek).toEqual({ time: 45, tolerance: 1 });
  expect(callbacks.onTimeUpdate).toHaveBeenCalledWith({ currentTime: 45, duration: 90, item: entry });
  expect(posted).toEqual(['Player: Seek Start', 'Player: Seek Complete']);

  // The session returns before it stores anything, so the earlier seek to 45 must still be in the
  // state.
  session.seeking(Number.NaN);
  expect(callbacks.onError).toHaveBeenCalled();
  expect(session.getState().seek).toEqual({ time: 45, tolerance: 1 });
});

it('onEnded is called once even if the host reports the end twice, and again after a replay or with another entry', () => {
  const session = start();
  const end = () => session.onVideoEnd(native());
  end();
  end();
  expect(callbacks.onEnded).toHaveBeenCalledTimes(1);

  // A resume stands for the replay: it clears the flag that made the second report of the end do
  // nothing.
  session.viewEvents.onPlaybackResume(native());
  end();
  expect(callbacks.onEnded).toHaveBeenCalledTimes(2);

  session.receive(propsOf({ entry: { ...entry, id: 'seal' } }));
  end();
  expect(callbacks.onEnded).toHaveBeenCalledTimes(3);
});

it('several reports of the same start send a single "Player: Play" event', () => {
  const session = start();
  session.viewEvents.onPlaybackResume(native());
  session.viewEvents.onPlaybackResume(native());
  expect(posted.filter((name) => name === 'Player: Play')).toHaveLength(1);
  // A reported time closes the start, so the resume after it counts as a new one.
  session.onVideoProgress(native({ currentTime: 1 }));
  session.viewEvents.onPlaybackResume(native());
  expect(posted.filter((name) => name === 'Player: Play')).toHaveLength(2);
});

it('a new playback time does not render the view again, but a pause does', () => {
  const session = start();
  const drawn = session.getDrawnState();
  session.onVideoProgress(native({ currentTime: 1, playableDuration: 60 }));
  session.onVideoProgress(native({ currentTime: 1.25, playableDuration: 60 }));
  // `toBe` compares identity, which is what React uses to decide about a render.
  expect(session.getDrawnState()).toBe(drawn);
  session.pause();
  expect(session.getDrawnState()).not.toBe(drawn);
});

describe('tracks', () => {
  it('shows the chosen subtitles until they are switched off or a stream loads', () => {
    const session = start();
    const shown = () => session.getState().showNativeSubtitles;
    session.setLanguage({ type: 'text/vtt', locale: 'fr' });
    expect([shown(), session.getState().subtitlesLanguage]).toEqual([true, 'fr']);
    // A load hides the subtitles but keeps 'fr' as their language, which is why `toggleSubtitles`
    // can bring them back. After 'Off' there is no language to return to, and the same call does
    // nothing.
    session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
    expect(shown()).toBe(false);
    session.toggleSubtitles();
    expect(shown()).toBe(true);
    session.setLanguage({ type: 'text', locale: 'Off' });
    session.toggleSubtitles();
    expect(shown()).toBe(false);
  });

  it('the title of a chosen track is kept beside its language; the next film starts in the language of the device', () => {
    const session = start();
    session.setLanguage({ type: 'audio', locale: 'es', title: 'Español, descrito' });
    session.setLanguage({ type: 'text/vtt', locale: 'en', title: 'English, with sounds' });
    expect(session.getState()).toMatchObject({
      audioTrackLanguage: 'es',
      audioTrackTitle: 'Español, descrito',
      subtitlesLanguage: 'en',
      subtitlesTrackTitle: 'English, with sounds',
    });

    // The load clears the title together with the Spanish choice, so no title of the former film
    // is left beside the new language.
    session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
    expect(session.getState()).toMatchObject({ audioTrackLanguage: 'en', audioTrackTitle: undefined });
    session.setLanguage({ type: 'text', locale: 'Off', title: 'Off' });
    // 'Off' is no track, so its title is not kept, even though one was passed.
    expect(session.getState().subtitlesTrackTitle).toBeNull();
  });

  it('choosing an audio track by title does not change the audio language', () => {
    const session = start();
    const { audioTrackLanguage } = session.getState();
    session.setLanguage({ type: 'audio', title: 'Commentary' });
    expect(session.getState()).toMatchObject({ audioTrackLanguage, audioTrackTitle: 'Commentary' });
  });
});

// Only leaving 'active' pauses, hence the last row: from 'inactive' to 'background' nothing
// changes. `nowPlayingEnabled` lets the film go on in the background.
it.each([
  { previous: 'active', next: 'background', configuration: {}, paused: true },
  { previous: 'active', next: 'background', configuration: { nowPlayingEnabled: true }, paused: false },
  { previous: 'inactive', next: 'background', configuration: {}, paused: false },
])(
  'when the app goes from $previous to $next with $configuration, the film is paused: $paused',
  ({ previous, next, configuration, paused }) => {
    const session = start({ pluginConfiguration: configuration });
    session.appStateChange(next, previous);
    expect(session.getState().paused).toBe(paused);
    session.appStateChange('active', next);
    expect(session.getState().paused).toBe(false);
  },
);

it.each([
  { configuration: {}, paused: true },
  { configuration: { nowPlayingEnabled: true }, paused: false },
])('a film loaded in the background with $configuration is paused: $paused', ({ configuration, paused }) => {
  // The session asks for the app's current state when it is built, so this must come before
  // `start`.
  vi.spyOn(host.appState, 'currentState', 'get').mockReturnValue('background');
  onTestFinished(() => void vi.restoreAllMocks());
  const session = start({ pluginConfiguration: configuration });
  expect(session.getState().paused).toBe(paused);
  session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
  // In the background, `play` must not get round the rule: without `nowPlayingEnabled` the film
  // stays paused until the app is active again.
  session.play();
  expect(session.getState().paused).toBe(paused);
  expect(callbacks.onPlay).toHaveBeenCalledTimes(paused ? 0 : 1);
  session.appStateChange('active', 'background');
  expect(session.getState().paused).toBe(false);
});

it.each([false, true])(
  'a cast film keeps playing or stays paused while the phone is locked, paused: %s',
  (paused) => {
    // With a receiver registered, the session leaves `paused` alone when the app's state changes.
    playerManager.registerCastingReceiver({});
    onTestFinished(() => playerManager.unregisterCastingReceiver());
    const session = start();
    const command = () => (paused ? session.pause() : session.play());
    command();
    session.appStateChange('background', 'active');
    expect(session.getState().paused).toBe(paused);
    // the cast device sends the command while the app is in the background
    vi.spyOn(host.appState, 'currentState', 'get').mockReturnValue('background');
    onTestFinished(() => void vi.restoreAllMocks());
    // `play` must work here although the app is in the background and `nowPlayingEnabled` is not
    // set, because the film runs on the cast device.
    command();
    session.appStateChange('active', 'background');
    expect(session.getState().paused).toBe(paused);
  },
);

it.each([false, true])('after casting, the film continues where casting began, paused: %s', (paused) => {
  const session = start();
  session.onVideoLoad(native({ duration: 600, currentPosition: 0 }));
  session.onVideoProgress(native({ currentTime: 42, playableDuration: 600 }));
  // The session notes the time 42 when the connection changes. The later load at position 0
  // overwrites the current time, so the seek back to 42 can only come from that note.
  session.receive(propsOf({ castAction: { state: { connected: true } } }));
  if (paused) session.pause();
  session.receive(propsOf({ castAction: { state: { connected: false } } }));
  session.onVideoLoad(native({ duration: 600, currentPosition: 0 }));
  expect(session.getState()).toMatchObject({ paused, seek: { time: 42 } });
});
