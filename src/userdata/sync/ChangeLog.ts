import type { PipesEntry } from '../../core/types/feed';

type Entries = readonly PipesEntry[];
export type Change = (entries: Entries) => Entries;

/** Remembers the changes of a list while another version of it is on its way. */
export class ChangeLog {
  private readonly running = new Set<Change[]>();

  add(change: Change): void {
    for (const changes of this.running) changes.push(change);
  }

  /** Answers what makes the changes since now again, once, on the version that came. */
  start(): Change {
    const changes: Change[] = [];
    this.running.add(changes);
    return (entries) => {
      this.running.delete(changes);
      return changes.reduce((list, change) => change(list), entries);
    };
  }
}
