import type { PipesEntry } from '../../core/types/feed';

type Entries = readonly PipesEntry[];
export type Change = (entries: Entries) => Entries;

/** Records the changes to a list while another version of the list is being loaded. */
export class ChangeLog {
  private readonly running = new Set<Change[]>();

  add(change: Change): void {
    for (const changes of this.running) changes.push(change);
  }

  /** Starts recording. The returned function stops it and applies the recorded changes to the loaded list. */
  start(): Change {
    const changes: Change[] = [];
    this.running.add(changes);
    return (entries) => {
      this.running.delete(changes);
      return changes.reduce((list, change) => change(list), entries);
    };
  }
}
