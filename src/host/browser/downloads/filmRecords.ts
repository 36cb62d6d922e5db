import type { OfflineItemRecord } from '../../contract';
import { filmAddress } from './filmFiles';

/** Read at once when a film opens: waiting would delay its first picture. */
const KEY = 'offline-films';

interface FilmRecord extends OfflineItemRecord {
  /** What a finished download is played from. */
  readonly file?: string;
}

export const readRecords = (): readonly FilmRecord[] => JSON.parse(localStorage.getItem(KEY) ?? '[]');

export const setRecord = (record: FilmRecord): void => writeRecords([...others(record.identifier), record]);

export const removeRecord = (identifier: unknown): void => writeRecords(others(identifier));

/** Where the page finds the stored film of an entry; nothing when it must come from the network. */
export function storedFilm(id: unknown): string | undefined {
  const file = readRecords().find(({ identifier }) => String(identifier) === String(id))?.file;
  return file && navigator.serviceWorker.controller ? filmAddress(String(id), file) : undefined;
}

const others = (id: unknown) => readRecords().filter(({ identifier }) => String(identifier) !== String(id));

const writeRecords = (records: readonly FilmRecord[]) => localStorage.setItem(KEY, JSON.stringify(records));
