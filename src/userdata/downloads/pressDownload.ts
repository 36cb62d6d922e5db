/*
 * Turns a press on the download button into the action that fits the item's state. A start runs
 * the entry's hooks, passes the entry to storedDownloads and then stores its pictures; a removal
 * undoes both. Two guards work together: turnsOf queues the work on the stored download by entry,
 * and each start or removal puts a fresh token on the item, so that an older one stops changing
 * the item. The item's state and entry are set first, and notifyState then announces them.
 */
import { memoize } from 'es-toolkit';
import { getLayoutContext } from '../../core/navigation/layoutContext';
import { getTargetRoute, isPlayerRiver, isPlayerRoute } from '../../core/navigation/routes';
import { runVettoHooksForEntry } from '../../core/screenHooks/runEntryHooks';
import type { RiverRecord } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { getOwn } from '../../core/utils/objects';
import { turns } from '../../core/utils/turns';
import { type DownloadableItem, supportingOffline } from './DownloadableItem';
import { OfflineItemState } from './OfflineItemState';
import { pluginLogger } from './pluginLogger';
import { promptAction } from './promptAction';
import { findState, onCancel, onDelete, onEnqueue } from './storedDownloads';
import { cacheEntryAssets, clearCachedAssets } from './storePictures';

/** Runs an entry's starts and removals one after another, so that a removal finds what a start has added. */
const turnsOf = memoize((_entryId: string) => turns());

/** Starts the download, or offers the actions for its current state. Ignores unknown states. */
export function pressDownload(item: DownloadableItem): void {
  // The state can be a string taken straight from the host, so it may match none of the prompts.
  getOwn(new DownloadActions(item).prompts, item.state)?.();
}

/**
 * Made anew for each press. What has to outlast a press, such as the running task, is kept on the
 * item or in turnsOf.
 */
class DownloadActions {
  constructor(private readonly item: DownloadableItem) {}

  private get inTurn() {
    // Looked up by id rather than by item, so that two items for the same entry share one queue.
    return turnsOf(String(this.item.original.id));
  }

  /**
   * Also serves as the retry after an error or an expired download. It asks isCurrent after each
   * wait, because a cancel in the meantime takes the item over and sets its state itself.
   */
  startDownload = async (): Promise<void> => {
    const isCurrent = this.beginTask();
    this.item.manager.hold(this.item);
    // Set before the hooks run, so that a second press meets PREPARING and offers to cancel
    // instead of starting again.
    this.item.state = OfflineItemState.preparing;
    this.item.notifyState();

    const { success, payload } = await this.runHooks();
    if (!isCurrent()) return;
    if (!success) return this.item.setState(OfflineItemState.error);

    // The hooks may return a changed entry. It becomes the one to store and, until the pictures
    // are on the device, also the one to show.
    this.item.entry = this.item.original = payload;
    // Asks once more when its turn comes: if a cancel was pressed while this start waited in the
    // queue, nothing is passed to the host.
    const outcome = await this.inTurn(async () => (isCurrent() ? onEnqueue(payload) : undefined));
    if (!isCurrent()) return;
    await this.cacheAsset(isCurrent);
    if (!isCurrent()) return;
    if (outcome?.error) this.item.state = OfflineItemState.error;
    // Needed after a success as well, since cacheAsset may have replaced the entry without telling
    // anyone.
    this.item.notifyState();
  };

  /**
   * Arrow properties, like the other actions, so that a dialog button can call them without their
   * object.
   */
  cancelDownload = (): Promise<void> => this.remove(onCancel);
  deleteDownloadedItem = (): Promise<void> => this.remove(onDelete);

  /** Plays the film, marked as usable offline because it is stored on the device. */
  playItem = async (): Promise<void> => {
    const film = supportingOffline(this.item.entry);
    const player = findPlayerInstead(film);
    // Without a replacement, the film's own route is used: it already leads to the player, or the
    // layout has no player river.
    if (!player) return this.item.manager.navigateTo('push', film);

    // the screen that does not open may have a parental gate, which must ask all the same
    const { success } = await this.runHooks();
    // Changes the screen on a copy, so the item's entry keeps its own type.
    if (success) this.item.manager.navigateTo('push', { ...film, screen_type: player.id });
  };

  /**
   * The satisfies clause makes the compiler ask for a prompt for each OfflineItemState.
   */
  readonly prompts = {
    NOT_EXISTS: () => this.promptForStartDownload(),
    PREPARING: () => this.promptForCancelOrPause(),
    IN_PROGRESS: () => this.promptForCancelOrPause(),
    ERROR: () => this.promptForDelete(),
    EXPIRED: () => this.promptForDelete(),
    COMPLETED: () => this.promptForDeleteOrPlay(),
  } satisfies Record<OfflineItemState, () => void>;

  /**
   * A missing modal context counts as a refusal: a start then ends in the error state, and
   * playItem does not open the replacement player.
   */
  private async runHooks() {
    const { original, manager } = this.item;
    return manager.vettoHooksModalContext
      ? runVettoHooksForEntry(original, manager.vettoHooksModalContext)
      : { success: false, payload: original };
  }

  private async remove(operation: typeof onDelete): Promise<void> {
    const isCurrent = this.beginTask();
    const kept = await this.inTurn(async () => {
      const failure = await operation(this.item.original);
      // After a success, left is undefined. After a failure the host is asked what it still holds,
      // and if that fails too, the item's last state is kept.
      const left = failure && (await findState(this.item.original).catch(() => this.item.state));
      if (!left) await this.clearCachedAssets();
      return left;
    });
    // The removal itself has run to its end by now; a newer task just prevents this one from
    // overwriting the item.
    if (!isCurrent()) return;
    // If deleting fails and the host still reports COMPLETED, the item returns to COMPLETED and
    // keeps its pictures.
    this.item.state = kept ?? OfflineItemState.notExist;
    this.item.notifyState();
  }

  private async cacheAsset(isCurrent: () => boolean): Promise<void> {
    // Pictures are an extra: a failure is logged, and the download goes on with the entry as it
    // was.
    try {
      const entry = await cacheEntryAssets(this.item.original);
      if (isCurrent()) this.item.entry = entry;
      // the download was removed while its pictures were being stored, and has not been started again
      else if (!this.item.manager.isDownloaded(this.item.original))
        await clearCachedAssets(this.item.original);
    } catch (error) {
      pluginLogger.warning({ message: 'The pictures of a download were not stored', error });
    }
  }

  private clearCachedAssets = (): Promise<void> =>
    clearCachedAssets(this.item.original).catch((error) =>
      pluginLogger.warning({ message: 'The pictures of a download were not deleted', error }),
    );

  private beginTask(): () => boolean {
    // An empty object equals nothing but itself, so the comparison fails as soon as another task
    // has taken its place.
    const task = {};
    this.item.task = task;
    return () => this.item.task === task;
  }

  private promptForStartDownload(): void {
    const { connectionType, localizations: texts } = this.item.manager;
    // Other connections need no confirmation, so the download starts at once; void drops the
    // promise because the press does not wait for it.
    if (connectionType !== 'cellular') return void this.startDownload();
    promptAction(texts.confirmation_alert_cellular_network, [
      { label: texts.confirmation_alert_confirm_button, onPress: this.startDownload },
      { label: texts.confirmation_alert_cancel_button },
    ]);
  }

  private promptForCancelOrPause(): void {
    const { localizations: texts } = this.item.manager;
    promptAction(this.item.entry.title, [
      { label: texts.cancel_download_prompt, onPress: this.cancelDownload },
      { label: texts.cancel_button_label },
    ]);
  }

  private promptForDelete(): void {
    const { localizations: texts } = this.item.manager;
    this.promptWithDelete({ label: texts.retry_download_prompt, onPress: this.startDownload });
  }

  private promptForDeleteOrPlay(): void {
    const { localizations: texts } = this.item.manager;
    this.promptWithDelete({ label: texts.play_item_prompt, onPress: this.playItem });
  }

  private promptWithDelete(first: { label: string | undefined; onPress: () => unknown }): void {
    const { localizations: texts } = this.item.manager;
    promptAction(this.item.entry.title, [
      first,
      { label: texts.delete_download_prompt, onPress: this.deleteDownloadedItem, useDestructiveStyle: true },
      { label: texts.cancel_button_label },
    ]);
  }
}

/** The player's river, if the film's type opens another screen, such as the film's details. */
function findPlayerInstead(film: PipesEntry): RiverRecord | undefined {
  const layout = getLayoutContext();
  const opensPlayer = isPlayerRoute(getTargetRoute(film, '', layout));
  // Reached when the film would open some other screen; takes the first player river in the
  // layout, or undefined if there is none.
  return opensPlayer ? undefined : Object.values(layout.rivers).find(isPlayerRiver);
}
