import { isPlainObject } from 'es-toolkit';
import type { OfflineItemRecord } from '../../contract';
import { readKept } from '../storage';

/** A key of `localStorage`, which is read without waiting: a film that opens needs its record at once. */
const KEY = 'offline-films';

interface FilmRecord extends OfflineItemRecord {
  /** The file from which a finished download is played. */
  readonly file?: string;
}

interface Download {
  readonly ended: Promise<void>;
  stop(): void;
}

/** The downloads that are running in this page. Closing the page ends them. */
export const running = new Map<string, Download>();

export const readRecords = (): readonly FilmRecord[] => readAll().filter(isRecord);

export const setRecord = (record: FilmRecord): void => write([...others(record.identifier), record]);

export const removeRecord = (identifier: unknown): void => write(others(identifier));

/** All entries except the record with this id. Unreadable entries stay: another app version may need them. */
const others = (id: unknown) =>
  readAll().filter((kept) => !isRecord(kept) || String(kept.identifier) !== String(id));

const isRecord = (kept: unknown): kept is FilmRecord => isPlainObject(kept) && 'identifier' in kept;

const readAll = () => parseList(readKept(KEY)) ?? [];

function write(records: readonly unknown[]): void {
  const before = readKept(KEY);
  if (before && !parseList(before)) localStorage.setItem(`${KEY}.unreadable`, before);
  localStorage.setItem(KEY, JSON.stringify(records));
}

function parseList(text: string | null): readonly unknown[] | undefined {
  try {
    const list = JSON.parse(text ?? '[]');
    return Array.isArray(list) ? list : undefined;
  } catch {
    return undefined;
  }
}
