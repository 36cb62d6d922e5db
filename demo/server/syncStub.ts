import type { PipesEntry } from '../../src/core/types/feed';
import { allEntries } from './entries';
import { type Exchange, readBody, sendJson } from './respond';

/** What the app tells of one change: a favourite added or removed, a video watched so far. */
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

/** The events that each user has sent, by the name that the address gives the user. */
const users = new Map<string, readonly SyncEvent[]>();

/** /services/sync/<user>/events takes events and tells them again; .../feed gives the list that they make. */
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
