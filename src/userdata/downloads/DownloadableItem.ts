import type { HookModalContextValue } from '../../core/screenHooks/VettoHookModalContext';
import type { PipesEntry } from '../../core/types/feed';
import type { EntryState } from '../../core/types/plugin';
import type { Texts } from './manifest';
import { OfflineItemState } from './OfflineItemState';

/** The parts of `DownloadManager` that a download uses. */
export interface ItemHolder {
  readonly localizations: Texts;
  readonly connectionType: string | undefined;
  readonly vettoHooksModalContext: HookModalContextValue | undefined;
  hold(item: DownloadableItem): void;
  holds(item: DownloadableItem): boolean;
  isDownloaded(entry: PipesEntry): boolean;
  mapCellActionState(entry: PipesEntry, state: string): EntryState;
  notifyStateChange(entry: PipesEntry, state: EntryState): void;
  navigateTo(operation: 'push' | 'replace', entry: PipesEntry): void;
}

/** The download of an entry. */
export class DownloadableItem {
  /** The entry to show, with the pictures that are stored on the device. */
  entry: PipesEntry;
  /**
   * Identifies the running start or removal. The next start or removal replaces this object, and the earlier
   * one then stops.
   */
  task: object | undefined;

  constructor(
    readonly manager: ItemHolder,
    /** The entry with the original addresses of its pictures. */
    public original: PipesEntry,
    public state: string = OfflineItemState.notExist,
    entry = original,
  ) {
    this.entry = entry;
  }

  get cellActionState(): EntryState {
    return this.manager.mapCellActionState(this.entry, this.state);
  }

  setState = (state: string): void => {
    if (state === this.state) return;
    this.state = state;
    this.notifyState();
  };

  /** Does nothing if this download has been removed from the manager or replaced there. */
  notifyState = (): void => {
    if (this.manager.holds(this)) this.manager.notifyStateChange(this.entry, this.cellActionState);
  };
}

export const supportingOffline = (entry: PipesEntry): PipesEntry => ({
  ...entry,
  extensions: { ...entry.extensions, supports_offline: true },
});
