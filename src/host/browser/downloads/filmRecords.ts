import type { OfflineItemRecord } from '../../contract';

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

export const readRecords = (): readonly FilmRecord[] => JSON.parse(localStorage.getItem(KEY) ?? '[]');

export const setRecord = (record: FilmRecord): void => writeRecords([...others(record.identifier), record]);

export const removeRecord = (identifier: unknown): void => writeRecords(others(identifier));

const others = (id: unknown) => readRecords().filter(({ identifier }) => String(identifier) !== String(id));

const writeRecords = (records: readonly FilmRecord[]) => localStorage.setItem(KEY, JSON.stringify(records));
