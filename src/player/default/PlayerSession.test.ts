import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { appStore } from '../../core/store/appStore';
import { host } from '../../host/host';
import { playerManager } from '../core/playerManager';
import { PlayerSession, type SessionProps } from './PlayerSession';

const entry = { id: 'otter', title: 'Otter', type: { value: 'video' }, content: { src: 'a.mp4' } };
const native = (nativeEvent: object = {}) => ({ nativeEvent });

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

const propsOf = (changes: object = {}) =>
  ({ entry, pluginConfiguration: {}, ...callbacks, ...changes }) as unknown as SessionProps;

function start(changes?: object) {
  const session = new PlayerSession(propsOf(changes));
  session.present();
  return session;
}

beforeEach(() => {
  appStore.set({ getState: () => ({ appData: { languageCode: 'en' } }) } as never);
  posted.length = 0;
  host.AnalyticsBridge = { postEvent: (name) => posted.push(name) };
  vi.clearAllMocks();
});

describe('loading', () => {
  it('tells the first load of an entry once, and play only at position 0', () => {
    const session = start();
    session.onVideoLoad(native({ duration: 60, currentPosition: 12 }));
    expect([callbacks.onLoad.mock.calls.length, callbacks.onPlay.mock.calls.length]).toEqual([1, 0]);

    session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
    expect([callbacks.onLoad.mock.calls.length, callbacks.onPlay.mock.calls.length]).toEqual([1, 1]);

    session.receive(propsOf({ entry: { ...entry, id: 'seal' } }));
    session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
    expect(callbacks.onLoad).toHaveBeenCalledTimes(2);
  });

  it('reads tracks that arrive as text, each once', () => {
    const session = start();
    const english = JSON.stringify({ index: 0, language: 'en', title: 'English', type: 'text/vtt' });
    session.onVideoLoad(native({ textTracks: JSON.stringify([english, english]), audioTracks: undefined }));
    expect(session.getState()).toMatchObject({ subtitles: [{ language: 'en' }], audioTracks: [] });
  });
});

it('knows no duration before the first load: nothing counts as live by chance', () => {
  const session = start();
  expect(session.getDuration()).toBeUndefined();
  session.onVideoLoad(native({ duration: 0, currentPosition: 0 }));
  expect(session.getDuration()).toBe(0);
});

it.each([
  { at: 596, duration: 600, command: 'forward', time: 600 },
  { at: 6, duration: 600, command: 'rewind', time: 0 },
  { at: 30, duration: undefined, command: 'forward', time: 40 },
  { at: 30, duration: 0, command: 'forward', time: 0 },
] as const)('$command at $at of $duration seeks to $time', ({ at, duration, command, time }) => {
  const session = start();
  if (duration !== undefined) session.onVideoLoad(native({ duration, currentPosition: 0 }));
  session.onVideoProgress(native({ currentTime: at, playableDuration: duration }));
  session[command]();
  expect(session.getState().seek).toEqual({ time, tolerance: 1 });
});

it('counts quick steps from the one before, reported or not', () => {
  const session = start();
  session.onVideoLoad(native({ duration: 600, currentPosition: 0 }));
  session.onVideoProgress(native({ currentTime: 100, playableDuration: 600 }));
  for (let step = 0; step < 3; step += 1) {
    session.rewind();
    // told before the player has moved
    session.onVideoProgress(native({ currentTime: 100.2, playableDuration: 600 }));
  }
  expect(session.getState().seek).toMatchObject({ time: 70 });
  session.onVideoProgress(native({ currentTime: 70.1, playableDuration: 600 }));
  session.onVideoProgress(native({ currentTime: 75, playableDuration: 600 }));
  session.forward();
  expect(session.getState().seek).toMatchObject({ time: 85 });
});

it('forgets a step that the player never says it has made', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const session = start();
  session.seeking(300);
  vi.advanceTimersByTime(2000);
  session.onVideoProgress(native({ currentTime: 40, playableDuration: 600 }));
  session.forward();
  expect(session.getState().seek).toMatchObject({ time: 50 });
});

it('reports a seek to everyone, and none to a place that is no time', () => {
  const session = start();
  session.onVideoLoad(native({ duration: 90, currentPosition: 0 }));
  posted.length = 0;
  session.seeking([45]);
  expect(session.getState().seek).toEqual({ time: 45, tolerance: 1 });
  expect(callbacks.onTimeUpdate).toHaveBeenCalledWith({ currentTime: 45, duration: 90, item: entry });
  expect(posted).toEqual(['Player: Seek Start', 'Player: Seek Complete']);

  session.seeking(Number.NaN);
  expect(callbacks.onError).toHaveBeenCalled();
  expect(session.getState().seek).toEqual({ time: 45, tolerance: 1 });
});

it('ends once, however often the host says so, and again after a replay or with another entry', () => {
  const session = start();
  const end = () => session.onVideoEnd(native());
  end();
  end();
  expect(callbacks.onEnded).toHaveBeenCalledTimes(1);

  session.viewEvents.onPlaybackResume(native());
  end();
  expect(callbacks.onEnded).toHaveBeenCalledTimes(2);

  session.receive(propsOf({ entry: { ...entry, id: 'seal' } }));
  end();
  expect(callbacks.onEnded).toHaveBeenCalledTimes(3);
});

it('posts one play for several reports of the same start', () => {
  const session = start();
  session.viewEvents.onPlaybackResume(native());
  session.viewEvents.onPlaybackResume(native());
  expect(posted.filter((name) => name === 'Player: Play')).toHaveLength(1);
  session.onVideoProgress(native({ currentTime: 1 }));
  session.viewEvents.onPlaybackResume(native());
  expect(posted.filter((name) => name === 'Player: Play')).toHaveLength(2);
});

it('draws nothing anew for the time, but for a pause', () => {
  const session = start();
  const drawn = session.getDrawnState();
  session.onVideoProgress(native({ currentTime: 1, playableDuration: 60 }));
  session.onVideoProgress(native({ currentTime: 1.25, playableDuration: 60 }));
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
    session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
    expect(shown()).toBe(false);
    session.toggleSubtitles();
    expect(shown()).toBe(true);
    session.setLanguage({ type: 'text', locale: 'Off' });
    session.toggleSubtitles();
    expect(shown()).toBe(false);
  });

  it('chooses sound by title without touching its language', () => {
    const session = start();
    const { audioTrackLanguage } = session.getState();
    session.setLanguage({ type: 'audio', title: 'Commentary' });
    expect(session.getState()).toMatchObject({ audioTrackLanguage, audioTrackTitle: 'Commentary' });
  });
});

it.each([
  { previous: 'active', next: 'background', configuration: {}, paused: true },
  { previous: 'active', next: 'background', configuration: { nowPlayingEnabled: true }, paused: false },
  { previous: 'inactive', next: 'background', configuration: {}, paused: false },
])(
  'from $previous to $next with $configuration: paused $paused',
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
])('a film that comes behind other apps with $configuration: paused $paused', ({ configuration, paused }) => {
  vi.spyOn(host.appState, 'currentState', 'get').mockReturnValue('background');
  onTestFinished(() => void vi.restoreAllMocks());
  const session = start({ pluginConfiguration: configuration });
  expect(session.getState().paused).toBe(paused);
  session.onVideoLoad(native({ duration: 60, currentPosition: 0 }));
  session.play();
  expect(session.getState().paused).toBe(paused);
  expect(callbacks.onPlay).toHaveBeenCalledTimes(paused ? 0 : 1);
  session.appStateChange('active', 'background');
  expect(session.getState().paused).toBe(false);
});

it.each([false, true])(
  'a film on a television stays as it is while the phone is locked, paused: %s',
  (paused) => {
    playerManager.registerCastingReceiver({});
    onTestFinished(() => playerManager.unregisterCastingReceiver());
    const session = start();
    const command = () => (paused ? session.pause() : session.play());
    command();
    session.appStateChange('background', 'active');
    expect(session.getState().paused).toBe(paused);
    // told by the television meanwhile
    vi.spyOn(host.appState, 'currentState', 'get').mockReturnValue('background');
    onTestFinished(() => void vi.restoreAllMocks());
    command();
    session.appStateChange('active', 'background');
    expect(session.getState().paused).toBe(paused);
  },
);

it.each([false, true])('goes on after a cast where the cast began, paused: %s', (paused) => {
  const session = start();
  session.onVideoLoad(native({ duration: 600, currentPosition: 0 }));
  session.onVideoProgress(native({ currentTime: 42, playableDuration: 600 }));
  session.receive(propsOf({ castAction: { state: { connected: true } } }));
  if (paused) session.pause();
  session.receive(propsOf({ castAction: { state: { connected: false } } }));
  session.onVideoLoad(native({ duration: 600, currentPosition: 0 }));
  expect(session.getState()).toMatchObject({ paused, seek: { time: 42 } });
});
