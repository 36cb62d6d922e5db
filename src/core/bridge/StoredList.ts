import { isPlainObject } from 'es-toolkit';
import type { PipesEntry } from '../types/feed';
import { bridgeLogger } from '../utils/logger';
import { turns } from '../utils/turns';
import { localStorage } from './storage';

type Entries = readonly PipesEntry[];

/** A list of entries, stored on the device as one item. */
export class StoredList {
  /** Runs changes one after another: each reads the whole list and writes it back. */
  readonly inTurn = turns();

  constructor(
    private readonly key: string,
    private readonly namespace: string,
  ) {}

  /**
   * Reads the entries. If the stored value is damaged, it is copied to another key, and only its valid
   * entries stay in the list. Must be called within `inTurn`.
   */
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

  /** Must be called within `inTurn`. */
  write = (entries: Entries): Promise<void> => localStorage.setItem(this.key, entries, this.namespace);
}
