/*
 * Runs the life of a stored film, from request to removal. Saving and removing both begin by
 * discarding what exists under the id, so a repeated request starts afresh. The download then
 * continues in the background: `saveItem` resolves once it has started, and the outcome reaches
 * the app through the kept record and the announced events.
 */
import { OFFLINE_CONTENT_EVENTS, type OfflineContentEntry, type OfflineContentModule } from '../../contract';
import { answeringWorker } from '../answeringWorker';
import { announce } from '../events';
import { deleteFolder, openFolder } from './filmFiles';
import { removeRecord, running, setRecord } from './filmRecords';
import { saveFilm } from './saveFilm';

type Id = Parameters<OfflineContentModule['deleteItem']>[0];
type Source = { readonly src: string; readonly type?: string };

/** Stores a film in the page's private files, which the service worker sends to the player. */
export async function saveItem({ id, content }: OfflineContentEntry): Promise<void> {
  if (id === undefined || !content?.src) throw new Error('without an id and a source nothing can be stored');
  await answeringWorker();
  await discard(id);
  start(id, { ...content, src: content.src });
}

export async function removeItem(id: Id): Promise<void> {
  await discard(id);
  report(id, 'NOT_EXISTS');
}

function start(id: Id, source: Source): void {
  const control = new AbortController();
  setRecord({ identifier: id, state: 'IN_PROGRESS' });
  // the state IN_PROGRESS is reported later, together with the first progress
  report(id, 'PREPARING');
  // `finally` runs its callback asynchronously, so the entry is set below before it can be
  // deleted, even if the download fails at once.
  const ended = download(id, source, control.signal).finally(() => running.delete(String(id)));
  running.set(String(id), { ended, stop: () => control.abort() });
}

async function download(id: Id, { src, type }: Source, signal: AbortSignal): Promise<void> {
  try {
    const folder = await openFolder(String(id));
    const file = await saveFilm(src, type, { folder, signal, onProgress: progressReport(id) });
    setRecord({ identifier: id, state: 'COMPLETED', file });
    report(id, 'COMPLETED');
  } catch (error) {
    // Only `discard` aborts, and it removes the folder and the record itself, so a stopped
    // download reports no error.
    if (signal.aborted) return;
    console.warn(`The download of ${id} failed`, error);
    await deleteFolder(String(id)).catch(() => undefined);
    setRecord({ identifier: id, state: 'ERROR' });
    report(id, 'ERROR');
  }
}

/** Reports the progress in steps of one hundredth. */
function progressReport(id: Id) {
  let last: number | undefined;
  return (exact: number) => {
    // For example, 0.4567 becomes 0.45, and further chunks are silent until 0.46. An unknown size
    // stays -1 and is announced once.
    const progress = Math.floor(exact * 100) / 100;
    if (progress === last) return;
    last = progress;
    announce(OFFLINE_CONTENT_EVENTS.ItemProgressChanged, { identifier: id, state: 'IN_PROGRESS', progress });
  };
}

async function discard(id: Id): Promise<void> {
  const download = running.get(String(id));
  download?.stop();
  // Without this wait, the old download could still write into the folder being deleted, and its
  // `finally` could remove the entry of its successor from `running`.
  await download?.ended;
  await deleteFolder(String(id));
  removeRecord(id);
}

const report = (identifier: Id, state: string): void =>
  announce(OFFLINE_CONTENT_EVENTS.ItemStateChanged, { identifier, state });
