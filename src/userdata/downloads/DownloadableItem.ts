import type { HookModalContextValue } from '../../core/screenHooks/VettoHookModalContext';
import type { PipesEntry } from '../../core/types/feed';
import type { EntryState } from '../../core/types/plugin';
import type { Texts } from './manifest';
import { OfflineItemState } from './OfflineItemState';

/** What an item asks of those that it stands among. */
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

/** One entry's download. */
export class DownloadableItem {
  /** As it is shown: with the pictures that are on the device. */
  entry: PipesEntry;
  /** Ends with the next start or removal. */
  task: object | undefined;
  progress = 0;

  constructor(
    readonly manager: ItemHolder,
    /** With the pictures' own addresses. */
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

  /** One that has left the table speaks for its entry no more. */
  notifyState = (): void => {
    if (this.manager.holds(this)) this.manager.notifyStateChange(this.entry, this.cellActionState);
  };
}

export const supportingOffline = (entry: PipesEntry): PipesEntry => ({
  ...entry,
  extensions: { ...entry.extensions, supports_offline: true },
});
