/*
 * Tests castEntry with a fake device client, a fake player and fake timers. The tests start
 * casting, advance the clock and check what reaches the other side: loads and commands on the
 * client, or reports on the player. Advancing by 0 ms only lets pending promises settle, while
 * 2000 ms also passes the wait before the device takes over. The player manager is shared, so a
 * receiver that a test has registered must be removed through the returned function.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { MediaStatus, RemoteMediaClient } from '../../host/castKit.types';
import { playerManager } from '../../player/core/playerManager';
import { castEntry } from './castEntry';

/**
 * The id is a number but the device's contentId is text, so 7 has to match '7'. The resume time of
 * 120 differs from the phone's 42, which shows where a start time came from. The duration equals
 * the player's 600 seconds.
 */
const film = { id: 7, content: { src: 'film.mp4' }, extensions: { resumeTime: 120, duration: '0:10:00' } };
const statusOf = (playerState: string, contentId = '7', idleReason?: string): MediaStatus => ({
  playerState,
  idleReason,
  streamPosition: 4,
  mediaInfo: { contentId, streamDuration: 600 },
});

const player = {
  play: vi.fn(),
  pause: vi.fn(),
  getCurrentTime: vi.fn(() => 42),
  getDuration: () => 600,
  onVideoLoad: vi.fn(),
  onVideoError: vi.fn(),
  onVideoProgress: vi.fn(),
};

beforeEach(() => {
  vi.useFakeTimers();
  // Forgets the recorded calls, while getCurrentTime goes on returning 42.
  vi.clearAllMocks();
  playerManager.registerPlayer(player);
});
afterEach(() => vi.useRealTimers());

/** A cast device's client that reports `status`. `tell` calls one of the listeners added to the client. */
function createClient(status: MediaStatus | null) {
  // Holds one listener per name. Removing a subscription deletes its name, so an empty object
  // proves that none is left.
  const told: Record<string, ((...args: never[]) => void) | undefined> = {};
  const notice = (name: string) => (listener: (...args: never[]) => void) => {
    told[name] = listener;
    return { remove: () => delete told[name] };
  };
  const client = {
    getMediaStatus: vi.fn(async () => status),
    // The device stays at 4 whatever is sought, so the expected positions below are counted from
    // 4.
    getStreamPosition: async () => 4,
    loadMedia: vi.fn(async () => undefined),
    play: vi.fn(async () => undefined),
    pause: vi.fn(async () => undefined),
    seek: vi.fn(async () => undefined),
    stop: vi.fn(async () => undefined),
    onMediaStatusUpdated: notice('status'),
    onMediaPlaybackStarted: notice('started'),
    onMediaPlaybackEnded: notice('ended'),
    onMediaProgressUpdated: notice('progress'),
  } satisfies RemoteMediaClient;
  const tell = (name: string, ...args: unknown[]) => told[name]?.(...(args as never[]));
  return { client, told, tell };
}

const start = (client: RemoteMediaClient) =>
  castEntry({ client, entry: film, manager: playerManager, texts: {} });

it.each([
  {
    title: "an unused device continues from the phone's current time",
    status: null,
    startTime: 42,
    streamDuration: 600,
  },
  {
    title: 'a device that plays another film loads the new film at its resume time',
    status: statusOf('playing', '8'),
    startTime: 120,
    streamDuration: 600,
  },
  {
    title: 'a device that has finished the film loads it again at its resume time',
    status: statusOf('idle'),
    startTime: 120,
    streamDuration: 600,
  },
  { title: 'a device that already plays the film does not load it again', status: statusOf('playing') },
  { title: 'a device that has paused the film does not load it again', status: statusOf('paused') },
])('$title', async ({ status, startTime, streamDuration }) => {
  const { client } = createClient(status);
  const end = start(client);
  await vi.advanceTimersByTimeAsync(0);
  // The rows without a startTime are those in which the device already holds the film and is not
  // idle.
  if (startTime === undefined) expect(client.loadMedia).not.toHaveBeenCalled();
  else
    expect(client.loadMedia).toHaveBeenCalledWith(
      expect.objectContaining({ startTime, mediaInfo: expect.objectContaining({ streamDuration }) }),
    );
  end();
});

it('an unused device starts at the resume time when the phone has not started the film', async () => {
  // The phone's time of 0 is falsy, so the start falls through to the resume time of 120.
  player.getCurrentTime.mockReturnValueOnce(0);
  const { client } = createClient(null);
  // Casting ends at once, yet the load still goes out: ending holds back the receiver and the
  // reports, not a request under way.
  start(client)();
  await vi.advanceTimersByTimeAsync(0);
  expect(client.loadMedia).toHaveBeenCalledWith(expect.objectContaining({ startTime: 120 }));
});

it("the player's commands go to the device after two seconds, unless casting has ended by then", async () => {
  const first = createClient(null);
  const endFirst = start(first.client);
  // Ending at 1900 ms cancels the timer, so nothing is registered when the clock passes 2000 ms.
  await vi.advanceTimersByTimeAsync(1900);
  endFirst();
  await vi.advanceTimersByTimeAsync(200);
  expect(playerManager.isCasting()).toBe(false);

  const { client, told } = createClient(null);
  const end = start(client);
  await vi.advanceTimersByTimeAsync(2000);
  playerManager.rewind(10);
  await vi.advanceTimersByTimeAsync(0);
  // 4 - 10 gives -6, which is sent to the device as it is. Only the remembered place is held at 0.
  expect(client.seek).toHaveBeenCalledWith({ position: -6 });

  end();
  playerManager.pause();
  expect(client.pause).not.toHaveBeenCalled();
  expect(told).toEqual({});
});

it('quick steps forward add up until the device reports that it has reached the requested time', async () => {
  const { client, tell } = createClient(null);
  const end = start(client);
  await vi.advanceTimersByTimeAsync(2000);
  const stepsTo = async (...places: readonly number[]) => {
    client.seek.mockClear();
    for (const _ of places) playerManager.forward(10);
    await vi.advanceTimersByTimeAsync(0);
    expect(client.seek.mock.calls).toEqual(places.map((position) => [{ position }]));
  };
  // The first step counts from the device's 4, the next ones from the place last asked for: 14,
  // 24, 34.
  await stepsTo(14, 24, 34);
  // A report of 5 is still short of 34, so the next step goes to 44.
  tell('progress', 5, 600);
  await stepsTo(44);
  // Now the requested place is reached, and the next step counts from the device's own position
  // again: 4 + 10.
  tell('progress', 44, 600);
  await stepsTo(14);
  end();
});

it('the player follows the device, which may have started before the app listened to it', async () => {
  // The film is already playing, so no start event is told. The status requested after the
  // listeners are added has to supply it.
  const { client, tell } = createClient(statusOf('playing'));
  const end = start(client);
  await vi.advanceTimersByTimeAsync(2000);
  expect(player.play).toHaveBeenCalledTimes(1);
  expect(player.onVideoLoad).toHaveBeenCalledWith({ nativeEvent: { currentPosition: 4, duration: 600 } });

  // A repeated state is not passed on, so play is still counted once.
  tell('status', statusOf('playing'));
  expect(player.play).toHaveBeenCalledTimes(1);
  tell('status', statusOf('paused'));
  expect(player.pause).toHaveBeenCalledTimes(1);
  tell('progress', 5, 600);
  expect(player.onVideoProgress).toHaveBeenCalledWith({
    nativeEvent: { currentTime: 5, seekableDuration: 600 },
  });
  tell('status', statusOf('idle', '7', 'error'));
  expect(player.onVideoError).toHaveBeenCalledTimes(1);
  end();
});

it('nothing is loaded on a device whose status request fails', async () => {
  const { client } = createClient(null);
  // The failed request ends the chain before the timer is set, so no receiver is registered and
  // there is nothing to end.
  client.getMediaStatus.mockRejectedValue(new Error('gone'));
  start(client);
  await vi.advanceTimersByTimeAsync(2000);
  expect(client.loadMedia).not.toHaveBeenCalled();
  expect(playerManager.isCasting()).toBe(false);
});
