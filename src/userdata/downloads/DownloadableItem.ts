import { memoize } from 'es-toolkit';
import type { PipesEntry } from '../../core/types/feed';
import type { EntryState } from '../../core/types/plugin';
import { getOwn } from '../../core/utils/objects';
import { turns } from '../../core/utils/turns';
import type { DownloadManager } from './DownloadManager';
import { findState, onCancel, onDelete, onEnqueue } from './downloads';
import { cacheEntryAssets, clearCachedAssets } from './entryPictures';
import { OfflineItemState } from './OfflineItemState';
import { pluginLogger } from './pluginLogger';
import { promptAction } from './promptAction';

/** A removal finds what the start before it has handed to the host. */
const turnsOf = memoize((_entryId: string) => turns());

/** One entry's download. */
export class DownloadableItem {
  /** As it is shown: with the pictures that are on the device. */
  entry: PipesEntry;
  /** Ends with the next start or removal. */
  private task: object | undefined;

  constructor(
    private readonly manager: DownloadManager,
    /** With the pictures' own addresses. */
    private original: PipesEntry,
    public state: string = OfflineItemState.notExist,
    entry = original,
  ) {
    this.entry = entry;
  }

  private get inTurn() {
    return turnsOf(String(this.original.id));
  }

  get cellActionState(): EntryState {
    return this.manager.mapCellActionState(this.entry, this.state);
  }

  /** The press. A state that nobody knows offers nothing. */
  invokeAction = (): void => getOwn(this.prompts, this.state)?.();

  setState = (state: string): void => {
    if (state === this.state) return;
    this.state = state;
    this.notifyState();
  };

  /** One that has left the table speaks for its entry no more. */
  notifyState = (): void => {
    if (this.manager.holds(this)) this.manager.notifyStateChange(this.entry, this.cellActionState);
  };

  startDownload = async (): Promise<void> => {
    const isCurrent = this.beginTask();
    this.manager.hold(this);
    this.state = OfflineItemState.preparing;
    this.notifyState();

    const { success, payload } = await this.manager.invokeVettoHooks(this.original);
    if (!isCurrent()) return;
    if (!success) return this.setState(OfflineItemState.error);

    this.entry = this.original = payload;
    const outcome = await this.inTurn(async () => (isCurrent() ? onEnqueue(payload) : undefined));
    if (!isCurrent()) return;
    await this.cacheAsset(isCurrent);
    if (!isCurrent()) return;
    if (outcome?.error) this.state = OfflineItemState.error;
    this.notifyState();
  };

  cancelDownload = (): Promise<void> => this.remove(onCancel);
  deleteDownloadedItem = (): Promise<void> => this.remove(onDelete);

  /** Marked for the way without a network: the film is here. */
  playItem = (): void => this.manager.navigateTo('push', supportingOffline(this.entry));

  private readonly prompts = {
    NOT_EXISTS: () => this.promptForStartDownload(),
    PREPARING: () => this.promptForCancelOrPause(),
    IN_PROGRESS: () => this.promptForCancelOrPause(),
    ERROR: () => this.promptForDelete(),
    EXPIRED: () => this.promptForDelete(),
    COMPLETED: () => this.promptForDeleteOrPlay(),
  } satisfies Record<OfflineItemState, () => void>;

  private async remove(operation: typeof onDelete): Promise<void> {
    const isCurrent = this.beginTask();
    const kept = await this.inTurn(async () => {
      const failure = await operation(this.original);
      const left = failure && (await findState(this.original).catch(() => this.state));
      if (!left) await this.clearCachedAssets();
      return left;
    });
    if (!isCurrent()) return;
    this.state = kept ?? OfflineItemState.notExist;
    this.notifyState();
  }

  private async cacheAsset(isCurrent: () => boolean): Promise<void> {
    try {
      const entry = await cacheEntryAssets(this.original);
      if (isCurrent()) this.entry = entry;
      // removed meanwhile, and not begun anew
      else if (!this.manager.isDownloaded(this.original)) await clearCachedAssets(this.original);
    } catch (error) {
      pluginLogger.warning({ message: 'The pictures of a download were not stored', error });
    }
  }

  private clearCachedAssets = (): Promise<void> =>
    clearCachedAssets(this.original).catch((error) =>
      pluginLogger.warning({ message: 'The pictures of a download were not deleted', error }),
    );

  private beginTask(): () => boolean {
    const task = {};
    this.task = task;
    return () => this.task === task;
  }

  private promptForStartDownload(): void {
    const { connectionType, localizations: texts } = this.manager;
    if (connectionType !== 'cellular') return void this.startDownload();
    promptAction(texts.confirmation_alert_cellular_network, [
      { label: texts.confirmation_alert_confirm_button, onPress: this.startDownload },
      { label: texts.confirmation_alert_cancel_button },
    ]);
  }

  private promptForCancelOrPause(): void {
    const { localizations: texts } = this.manager;
    promptAction(this.entry.title, [
      { label: texts.cancel_download_prompt, onPress: this.cancelDownload },
      { label: texts.cancel_button_label },
    ]);
  }

  private promptForDelete(): void {
    const { localizations: texts } = this.manager;
    this.promptWithDelete({ label: texts.retry_download_prompt, onPress: this.startDownload });
  }

  private promptForDeleteOrPlay(): void {
    const { localizations: texts } = this.manager;
    this.promptWithDelete({ label: texts.play_item_prompt, onPress: this.playItem });
  }

  private promptWithDelete(first: { label: string | undefined; onPress: () => unknown }): void {
    const { localizations: texts } = this.manager;
    promptAction(this.entry.title, [
      first,
      { label: texts.delete_download_prompt, onPress: this.deleteDownloadedItem, useDestructiveStyle: true },
      { label: texts.cancel_button_label },
    ]);
  }
}

export const supportingOffline = (entry: PipesEntry): PipesEntry => ({
  ...entry,
  extensions: { ...entry.extensions, supports_offline: true },
});
