import type { PipesEntry } from '../../core/types/feed';
import type { MediaLoadRequest } from '../../host/castKit.types';
import { hasLiveExtension } from '../../player/core/isLive';

interface Times {
  readonly start?: number;
  readonly duration?: number;
}

/** The request that makes a cast device load and play the entry. Times are in seconds. */
export function getLoadRequest(entry: PipesEntry, { start, duration }: Times): MediaLoadRequest {
  const contentId = String(entry.id);
  const isLive = !isUsable(duration) && hasLiveExtension(entry);
  return {
    autoplay: true,
    startTime: start || 0,
    mediaInfo: {
      contentId,
      contentUrl: entry.content?.src ?? '',
      contentType: entry.content?.type,
      streamType: isLive ? 'live' : 'buffered',
      streamDuration: isLive ? 0 : duration,
      metadata: {
        type: 'generic',
        ...(entry.title && { title: String(entry.title) }),
        ...(entry.summary && { subtitle: String(entry.summary) }),
        images: getImageArrayFromEntry(entry).flatMap((url) => (url ? { url } : [])),
      },
    },
    customData: { mediaInfo: { entryId: contentId } },
  };
}

const isUsable = (duration: number | undefined): boolean => !!duration && duration !== -1;

/** Converts a duration to seconds: a number of seconds, "90", "1:30" (hours and minutes) or "1:30:00". */
export function convertExtensionTime(value: unknown): number | undefined {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return undefined;
  if (!value.includes(':')) return Number(value) || undefined;

  const [hours = Number.NaN, minutes = Number.NaN, seconds] = value.split(':').map(Number);
  const time = hours * 3600 + minutes * 60;
  return Number.isNaN(time) ? undefined : time + (seconds || 0);
}

/**
 * Returns all pictures of the first group. If that group holds a single picture instead of a list, returns
 * the picture of every group.
 */
export function getImageArrayFromEntry({ media_group = [] }: PipesEntry): (string | undefined)[] {
  const first = media_group[0]?.media_item;
  if (!first) return [];
  if (Array.isArray(first)) return first.map(({ src }) => src);
  return media_group.map(({ media_item }) => (media_item as { src?: string } | undefined)?.src);
}
