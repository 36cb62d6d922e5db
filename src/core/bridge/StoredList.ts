import { isPlainObject } from 'es-toolkit';
import type { PipesEntry } from '../types/feed';
import { bridgeLogger } from '../utils/logger';
import { turns } from '../utils/turns';
import { localStorage } from './storage';

type Entries = readonly PipesEntry[];

/** A list of entries that the device keeps as one item. */
export class StoredList {
  /** The list is always written whole: what reads it to write it back waits for those before. */
  readonly inTurn = turns();

  constructor(
    private readonly key: string,
    private readonly namespace: string,
  ) {}

  /** What can't be read is kept beside the list, and doesn't count. To be called in turn. */
  async read(): Promise<Entries> {
    const { key, namespace } = this;
    const stored = await localStorage.getItem(key, namespace);
    const entries: Entries = Array.isArray(stored) ? stored.filter(isPlainObject) : [];
    if (Array.isArray(stored) && entries.length === stored.length) return entries;

    if (stored) {
      bridgeLogger.error(`"${key}" in "${namespace}" holds what is no entry`);
      await localStorage.setItem(`${key}.unreadable`, stored, namespace);
    }
    await this.write(entries);
    return entries;
  }

  /** To be called in turn. */
  write = (entries: Entries): Promise<void> => localStorage.setItem(this.key, entries, this.namespace);
}
