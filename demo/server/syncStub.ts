import type { PipesEntry } from '../../src/core/types/feed';
import { allEntries } from './entries';
import { type Exchange, readBody, sendJson } from './respond';

/** A change that the app sends: a favourite was added or removed, or a video was watched up to some time. */
interface SyncEvent {
  readonly type: string;
  readonly time?: string;
  readonly data: {
    readonly entryId?: string;
    readonly videoId?: string;
    readonly secondsFromStart?: string;
    readonly progress?: number;
    readonly status?: string;
  };
}

/** The events of each user, by the user's name in the address. */
const users = new Map<string, readonly SyncEvent[]>();

/**
 * Serves /services/sync/<user>/events, which stores events and returns them, and /services/sync/<user>/feed,
 * which returns the favourites or half-watched videos that result from the events.
 */
export async function answerSync(exchange: Exchange, path: string): Promise<void> {
  const [, user = '', part] = path.split('/');
  const getEvents = () => users.get(user) ?? [];
  if (part === 'feed') {
    sendJson(exchange, { id: path, title: 'Synced', entry: toEntries(getEvents()) });
    return;
  }
  if (exchange.request.method === 'POST') {
    const event = JSON.parse(await readBody(exchange.request));
    users.set(user, [...getEvents(), event]);
  }
  sendJson(exchange, getEvents());
}

function toEntries(events: readonly SyncEvent[]): readonly PipesEntry[] {
  const latest = new Map(events.map((event) => [event.data.entryId ?? event.data.videoId, event]));
  return [...latest].flatMap(([id, event]) => {
    const entry = allEntries.find((known) => known.id === id);
    return entry && !event.type.includes('removed') ? [withResumeData(entry, event)] : [];
  });
}

function withResumeData(entry: PipesEntry, { time, data }: SyncEvent): PipesEntry {
  if (!data.secondsFromStart) return entry;
  const resumeData = {
    resumeTime: Number(data.secondsFromStart),
    progress: data.progress,
    resumeLastUpdate: time,
    resumeCompleted: data.status === 'COMPLETED',
  };
  return { ...entry, extensions: { ...entry.extensions, ...resumeData } };
}
