import { AD_EVENT, PLAYER_DISPLAY_STATES } from '../../core/analytics/playerEvents';
import { postAnalyticEvent } from '../../core/analytics/sender';
import type { PipesEntry } from '../../core/types/feed';
import { isLiveLegacy } from '../core/isLive';
import type { PlayerStateSnapshot } from '../core/types';

type EventData = Readonly<Record<string, unknown>>;

const AD_EVENTS: readonly string[] = Object.values(AD_EVENT);

/** Sends a playback event to analytics, with the playing entry and the playback position. */
export function handleAnalyticEvent(
  name: string,
  data: unknown,
  entry: PipesEntry,
  player: PlayerStateSnapshot,
): void {
  postAnalyticEvent(name, prepareAnalyticPayload(name, data, entry, player));
}

export function prepareAnalyticPayload(
  name: string,
  data: unknown,
  entry: PipesEntry,
  player: PlayerStateSnapshot,
): EventData {
  const given = typeof data === 'object' && data !== null ? (data as EventData) : undefined;
  const { currentTime, ...fields } = given ?? {};
  const isAdEvent = AD_EVENTS.includes(name);
  const ownDuration = isAdEvent && given?.duration;

  const payload = {
    ...fields,
    media_id: entry.id,
    name: entry.title,
    media_type: entry.type?.value,
    stream_type: isLiveLegacy(entry) ? 'live' : 'vod',
    duration: ownDuration || player.duration || entry.extensions?.duration,
    current_position: given && (isAdEvent || player.isAd) ? currentTime : player.currentTime,
    player_state: displayState(player),
    stream_format: entry.content?.type,
    analyticsCustomProperties: JSON.stringify(entry.extensions?.analyticsCustomProperties ?? {}),
  };
  return Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined));
}

function displayState({ fullscreen, inline, docked, isModal }: PlayerStateSnapshot): string | undefined {
  if (fullscreen) return PLAYER_DISPLAY_STATES.fullScreen;
  if (inline) return PLAYER_DISPLAY_STATES.inline;
  if (docked) return PLAYER_DISPLAY_STATES.docked;
  return isModal ? PLAYER_DISPLAY_STATES.isModal : undefined;
}
