import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { MediaStatus, RemoteMediaClient } from '../../host/castKit.types';
import { playerManager } from '../../player/core/playerManager';
import { castEntry } from './castEntry';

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
  vi.clearAllMocks();
  playerManager.registerPlayer(player);
});
afterEach(() => vi.useRealTimers());

/** A device that answers with this status. */
function createClient(status: MediaStatus | null) {
  const told: Record<string, ((...args: never[]) => void) | undefined> = {};
  const notice = (name: string) => (listener: (...args: never[]) => void) => {
    told[name] = listener;
    return { remove: () => delete told[name] };
  };
  const client = {
    getMediaStatus: vi.fn(async () => status),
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
  { state: 'unused, goes on where the phone is', status: null, startTime: 42, streamDuration: 600 },
  { state: 'busy with another film', status: statusOf('playing', '8'), startTime: 120, streamDuration: 600 },
  { state: 'done with this film', status: statusOf('idle'), startTime: 120, streamDuration: 600 },
  { state: 'playing this film', status: statusOf('playing') },
  { state: 'pausing this film', status: statusOf('paused') },
])('a device $state', async ({ status, startTime, streamDuration }) => {
  const { client } = createClient(status);
  const end = start(client);
  await vi.advanceTimersByTimeAsync(0);
  if (startTime === undefined) expect(client.loadMedia).not.toHaveBeenCalled();
  else
    expect(client.loadMedia).toHaveBeenCalledWith(
      expect.objectContaining({ startTime, mediaInfo: expect.objectContaining({ streamDuration }) }),
    );
  end();
});

it('starts at the stored place when the phone has not begun', async () => {
  player.getCurrentTime.mockReturnValueOnce(0);
  const { client } = createClient(null);
  start(client)();
  await vi.advanceTimersByTimeAsync(0);
  expect(client.loadMedia).toHaveBeenCalledWith(expect.objectContaining({ startTime: 120 }));
});

it('takes commands after two seconds, unless it was replaced before', async () => {
  const first = createClient(null);
  const endFirst = start(first.client);
  await vi.advanceTimersByTimeAsync(1900);
  endFirst();
  await vi.advanceTimersByTimeAsync(200);
  expect(playerManager.isCasting()).toBe(false);

  const { client, told } = createClient(null);
  const end = start(client);
  await vi.advanceTimersByTimeAsync(2000);
  playerManager.rewind(10);
  await vi.advanceTimersByTimeAsync(0);
  expect(client.seek).toHaveBeenCalledWith({ position: -6 });

  end();
  playerManager.pause();
  expect(client.pause).not.toHaveBeenCalled();
  expect(told).toEqual({});
});

it('counts quick steps from the place last asked for, until the device is there', async () => {
  const { client, tell } = createClient(null);
  const end = start(client);
  await vi.advanceTimersByTimeAsync(2000);
  const stepsTo = async (...places: readonly number[]) => {
    client.seek.mockClear();
    for (const _ of places) playerManager.forward(10);
    await vi.advanceTimersByTimeAsync(0);
    expect(client.seek.mock.calls).toEqual(places.map((position) => [{ position }]));
  };
  await stepsTo(14, 24, 34);
  tell('progress', 5, 600);
  await stepsTo(44);
  tell('progress', 44, 600);
  await stepsTo(14);
  end();
});

it('shows the player what the device does, also what it did before anybody listened', async () => {
  const { client, tell } = createClient(statusOf('playing'));
  const end = start(client);
  await vi.advanceTimersByTimeAsync(2000);
  expect(player.play).toHaveBeenCalledTimes(1);
  expect(player.onVideoLoad).toHaveBeenCalledWith({ nativeEvent: { currentPosition: 4, duration: 600 } });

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

it('leaves a device alone that does not answer', async () => {
  const { client } = createClient(null);
  client.getMediaStatus.mockRejectedValue(new Error('gone'));
  start(client);
  await vi.advanceTimersByTimeAsync(2000);
  expect(client.loadMedia).not.toHaveBeenCalled();
  expect(playerManager.isCasting()).toBe(false);
});
