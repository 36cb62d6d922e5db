import type { PipesEntry } from '../../core/types/feed';
import type { MediaLoadRequest } from '../../host/castKit.types';
import { hasLiveExtension } from '../../player/core/isLive';

interface Times {
  readonly start?: number;
  readonly duration?: number;
}

/** What a device is told to play. */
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

/** Seconds, from a number or a text such as "90" or "1:30:00": hours, minutes and perhaps seconds. */
export function convertExtensionTime(value: unknown): number | undefined {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return undefined;
  if (!value.includes(':')) return Number(value) || undefined;

  const [hours = Number.NaN, minutes = Number.NaN, seconds] = value.split(':').map(Number);
  const time = hours * 3600 + minutes * 60;
  return Number.isNaN(time) ? undefined : time + (seconds || 0);
}

/** A single picture in the first group speaks for all groups: each then gives its own. */
export function getImageArrayFromEntry({ media_group = [] }: PipesEntry): (string | undefined)[] {
  const first = media_group[0]?.media_item;
  if (!first) return [];
  if (Array.isArray(first)) return first.map(({ src }) => src);
  return media_group.map(({ media_item }) => (media_item as { src?: string } | undefined)?.src);
}
