import type { PipesEntry } from '../../core/types/feed';
import { playerManager } from './playerManager';

type MaybeEntry = PipesEntry | null | undefined;

export const hasLiveExtension = (entry: MaybeEntry): boolean =>
  entry?.type?.value === 'channel' || isOn(entry?.extensions?.live) || isOn(entry?.extensions?.isLive);

/** Some feeds write the value false as a text. */
const isOn = (value: unknown): boolean => !!value && value !== 'false';

/**
 * A duration of zero or less (number or text) means a live stream. A missing duration does not, nor does a
 * text that is not a number, such as "0:22:30".
 */
export function isLiveByDuration(duration: unknown): boolean {
  const text = String(duration ?? '').trim();
  return text !== '' && Number(text) <= 0;
}

export const isEntryLive = (entry: MaybeEntry): boolean =>
  !!entry && (hasLiveExtension(entry) || isLiveByDuration(entry.extensions?.duration));

export const isLiveByManager = (): boolean => isLiveByDuration(playerManager.getDuration());

export const isLive = (entry: MaybeEntry): boolean => isEntryLive(entry) || isLiveByManager();

/** Used only for analytics, where an unknown duration counts as live. */
export function isLiveLegacy(entry: MaybeEntry): boolean {
  const duration = Math.floor(
    Number(entry?.extensions?.duration || playerManager.getDuration() || Number.NaN),
  );
  return !Number.isFinite(duration) || duration <= 0;
}
