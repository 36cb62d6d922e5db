import { expect, it } from 'vitest';
import type { PlayerStateSnapshot } from '../core/types';
import { prepareAnalyticPayload } from './analyticsTracker';

const entry = { id: 'otter', title: 'Otter', extensions: { duration: 60 } };
const player = { currentTime: 7, duration: 61, isAd: false, inline: true, fullscreen: true };
const payload = (name: string, data: unknown, changes = {}) =>
  prepareAnalyticPayload(name, data, entry, { ...player, ...changes } as PlayerStateSnapshot);

it('the payload contains the playing entry, the playback position and the fields of the event', () => {
  expect(payload('Player: Bitrate Changed', { bitrate: 800, currentTime: 12, media_id: 'other' })).toEqual({
    bitrate: 800,
    media_id: 'otter',
    name: 'Otter',
    stream_type: 'vod',
    duration: 61,
    current_position: 7,
    player_state: 'full_screen',
    analyticsCustomProperties: '{}',
  });
});

it('during an advert, the position comes from the event and not from the film', () => {
  const times = (name: string, data: unknown, changes?: object) => {
    const { duration, current_position } = payload(name, data, changes);
    return [duration, current_position];
  };
  expect(times('Player: Ad Start', { duration: 30, currentTime: 5 })).toEqual([30, 5]);
  expect(times('Player: Pause', {}, { isAd: true })).toEqual([61, undefined]);
  expect(times('Player: Seek Start', 45)).toEqual([61, 7]);
});
