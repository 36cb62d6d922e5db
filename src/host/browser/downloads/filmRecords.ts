import { isPlainObject } from 'es-toolkit';
import type { OfflineItemRecord } from '../../contract';
import { readKept } from '../storage';

/** Read at once when a film opens: waiting would delay its first picture. */
const KEY = 'offline-films';

interface FilmRecord extends OfflineItemRecord {
  /** What a finished download is played from. */
  readonly file?: string;
}

interface Download {
  readonly ended: Promise<void>;
  stop(): void;
}

/** The downloads of this page. They end with it. */
export const running = new Map<string, Download>();

export const readRecords = (): readonly FilmRecord[] => readAll().filter(isRecord);

export const setRecord = (record: FilmRecord): void => write([...others(record.identifier), record]);

export const removeRecord = (identifier: unknown): void => write(others(identifier));

/** What is no record is passed over, and stays: another version of the app may read it. */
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
