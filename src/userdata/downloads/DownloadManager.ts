/*
 * Holds the table of downloads by entry id, and turns button presses and host events into state
 * changes that buttons, lists and React can see. `configure` supplies the settings, and
 * `initializeState` merges the stored entries with the host's records into the table, which
 * `getItemState` may already have begun to fill. Host events arrive in `handleStateChange` and
 * `handleProgressChange`, change an item that the table holds, and go out through
 * `notifyStateChange`.
 */
import { v4 as uuid } from 'uuid';
import type { AnalyticsFunctions } from '../../core/analytics/functions';
import { whenAsked } from '../../core/late/whenAsked';
import type { Navigator } from '../../core/navigation/types';
import type { HookModalContextValue } from '../../core/screenHooks/VettoHookModalContext';
import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import type { EntryState } from '../../core/types/plugin';
import type { OfflineItemRecord, Unsubscribe } from '../../host/contract';
import { randomBytes } from '../../host/device/random';
import { mapCellActionState } from './cellActionState';
import { DownloadableItem, type ItemHolder, supportingOffline } from './DownloadableItem';
import { downloadProgress } from './downloadProgress';
import { withStoredPictures } from './entryPictures';
import type { DownloadsConfiguration, Texts } from './manifest';
import { OfflineItemState } from './OfflineItemState';
import { pluginLogger } from './pluginLogger';
import { getAllFromStorage, getAllStates } from './storedDownloads';

const pressDownload = whenAsked(async () => (await import('./pressDownload')).pressDownload);

export type ItemTable = Readonly<Record<string, DownloadableItem>>;
type EntryListener = (state: EntryState) => void;

/** Keeps the downloads, and notifies the buttons and lists that show them of every change. */
export class DownloadManager implements ItemHolder {
  static readonly instance = new DownloadManager();

  config: Partial<DownloadsConfiguration> = {};
  localizations: Texts = {};
  connectionType: string | undefined;
  private navigator: Pick<Navigator, 'push' | 'replace'> | undefined;
  vettoHooksModalContext: HookModalContextValue | undefined;
  private sendAnalyticsEvent: AnalyticsFunctions['sendDownloadsEvent'] | undefined;
  private updateState: ((state: ItemTable) => void) | undefined;

  /** By entry id. The object has no prototype, so that an id such as "constructor" finds nothing. */
  private readonly state: Record<string, DownloadableItem> = Object.create(null);
  private syncing: Promise<void> | undefined;
  /**
   * Both listener lists are replaced, not changed in place, so a listener may unsubscribe while a
   * loop is still running over the earlier array.
   */
  private listeners: readonly { readonly entryId: string; readonly listener: EntryListener }[] = [];
  private dataSourceListeners: readonly (() => void)[] = [];

  configure = (
    config: DownloadsConfiguration,
    localizations: Texts,
    navigator: Pick<Navigator, 'push' | 'replace'>,
    vettoHooksModalContext: HookModalContextValue,
    sendAnalyticsEvent: AnalyticsFunctions['sendDownloadsEvent'],
    connectionType: string | undefined,
  ): void => {
    // The keys must match the field names exactly: the compiler does not check them against the
    // class, so a renamed field would stay unset.
    Object.assign(this, { config, localizations, navigator, vettoHooksModalContext });
    Object.assign(this, { sendAnalyticsEvent, connectionType });
  };

  setStateUpdate = (updateState: (state: ItemTable) => void): void => {
    this.updateState = updateState;
  };

  /**
   * Returns the live table, not a copy. It changes in place, so React sees a change only if it is
   * given a copy.
   */
  getState = (): ItemTable => this.state;

  initializeState = (): Promise<void> => {
    this.syncing = this.readDownloads();
    return this.syncing;
  };

  getInitialState = async (): Promise<ItemTable> => {
    if (Object.keys(this.state).length === 0) await this.initializeState();
    // buttons may have added entries before the device has reported its downloads
    else await this.syncing?.catch(() => undefined);
    return this.state;
  };

  /** Adds all downloads at once, so that no caller sees an incomplete list. */
  private async readDownloads(): Promise<void> {
    const found = await syncOfflineItems();
    const shown = await withStoredPictures(found.map(({ entry }) => entry));
    // `shown` has the order and length of `found`, so the index pairs each original entry with its
    // version that uses stored pictures.
    found.forEach(({ entry, state }, index) => {
      const known = this.state[String(entry.id)];
      // An item in another state got it while the storage was being read, so it is kept. One that
      // a button merely added is replaced.
      if (known && known.state !== OfflineItemState.notExist) return;
      const item = new DownloadableItem(this, entry, state, shown[index]);
      this.hold(item);
      // a button that was rendered earlier still shows the entry as not downloaded
      if (known) item.notifyState();
    });
  }

  addItem = (entry: PipesEntry, state?: string): void => {
    if (entry.id !== undefined && !this.state[entry.id]) this.hold(new DownloadableItem(this, entry, state));
  };

  hold = (item: DownloadableItem): void => {
    this.state[String(item.entry.id)] = item;
  };

  /**
   * Compares the object, not just the id, so an item that was replaced under the same id can no
   * longer notify anyone.
   */
  holds = (item: DownloadableItem): boolean => this.state[String(item.entry.id)] === item;

  /**
   * True for every state except `notExist`, so an entry that is still preparing, has failed or has
   * expired counts too. An id that is not in the table gives false.
   */
  isDownloaded = ({ id }: PipesEntry): boolean =>
    (this.state[String(id)]?.state ?? OfflineItemState.notExist) !== OfflineItemState.notExist;

  getItemState = (entry?: PipesEntry): EntryState => {
    if (entry?.id === undefined) return this.mapCellActionState();
    // Asking for the state also puts the entry in the table, because `handleStateChange` ignores
    // host records whose id is not there.
    this.addItem(entry);
    return this.state[entry.id]?.cellActionState ?? this.mapCellActionState();
  };

  /**
   * The name called here is the imported function, not this field, so there is no recursion.
   * Before `configure` has run, the pictures and label are undefined.
   */
  mapCellActionState = (entry?: PipesEntry, state?: string): EntryState =>
    mapCellActionState(entry, state, this.config, this.localizations);

  invokeAction = async (entry: PipesEntry): Promise<void> => {
    this.addItem(entry);
    const item = this.state[String(entry.id)];
    if (item) await pressDownload(item);
  };

  addListener = (entryId: string | number, listener: EntryListener): Unsubscribe => {
    const id = String(entryId);
    this.listeners = [...this.listeners, { entryId: id, listener }];
    return () => {
      // Compares both values, because the same function may also be listening for another entry.
      this.listeners = this.listeners.filter((known) => known.listener !== listener || known.entryId !== id);
    };
  };

  addDataSourceListener = (listener: () => void): Unsubscribe => {
    this.dataSourceListeners = [...this.dataSourceListeners, listener];
    return () => {
      this.dataSourceListeners = this.dataSourceListeners.filter((known) => known !== listener);
    };
  };

  invokeListeners = (entryId: PipesEntry['id'], cellState: EntryState): void => {
    for (const known of this.listeners) if (known.entryId === String(entryId)) known.listener(cellState);
  };

  notifyStateChange = (entry: PipesEntry, cellState: EntryState): void => {
    // removed before the listeners are called, because they read `state`
    if (cellState.state === 0) {
      delete this.state[String(entry.id)];
      // Without this, a new download of the same entry would first show the progress of the
      // removed one.
      downloadProgress.delete(String(entry.id));
    }
    this.invokeListeners(entry.id, cellState);
    for (const listener of this.dataSourceListeners) listener();
    // A copy, because React skips an update that passes the object it already has.
    this.updateState?.({ ...this.state });
  };

  handleStateChange = ({ identifier, state }: OfflineItemRecord): void => {
    const item = this.state[identifier];
    if (!item) return;
    item.setState(state);
    this.sendAnalyticsEvent?.({ state, item: item.entry });
    // `setState` stays silent when the host repeats a state, but this call notifies for every
    // record of a held entry.
    this.notifyStateChange(item.entry, item.cellActionState);
  };

  handleProgressChange = ({
    identifier,
    state,
    progress,
  }: OfflineItemRecord & { progress: number }): void => {
    const item = this.state[identifier];
    if (!item || state !== OfflineItemState.inProgress) return;
    // Set before `setState`, so that a drawing which appears because of the notification reads
    // this value and not 0. The key must be a string, since a Map, unlike the table, keeps 7 and
    // "7" apart.
    downloadProgress.set(String(identifier), progress);
    item.setState(state);
  };

  handleAppStateChange = (): void => undefined;

  navigateTo = (operation: 'push' | 'replace', entry: PipesEntry): void => this.navigator?.[operation](entry);

  /**
   * Builds a new feed with a new id on every call. Entries that were only added by buttons are
   * left out, and only completed ones are marked as supporting offline use.
   */
  getDataSource = async (): Promise<{ readonly feed: PipesFeed }> => {
    const items = Object.values(await this.getInitialState());
    const { feed_image_key_name: key, feed_image_asset_url: src = '' } = this.config;
    return {
      feed: {
        id: uuid({ random: randomBytes() }),
        title: this.localizations.feed_title,
        summary: this.localizations.feed_summary,
        type: { value: 'feed' },
        media_group: [{ type: 'image', media_item: [{ key, src, type: 'image' }] }],
        entry: items
          .filter(({ state }) => state !== OfflineItemState.notExist)
          .map(({ state, entry }) =>
            state === OfflineItemState.completed ? supportingOffline(entry) : entry,
          ),
      },
    };
  };
}

/** Returns the stored entries that the host has a record of, with the host's state for every entry. */
async function syncOfflineItems() {
  const entries = await getAllFromStorage();
  const records = await getAllStates();
  pluginLogger.log({ message: 'Offline manager data', data: { offline_manager_data: records } });
  // With stored entries 1 and 2 and a host record for 2 alone, only entry 2 is returned. A record
  // without a stored entry is dropped as well, since the loop runs over the entries.
  return entries.flatMap((entry) => {
    const state = records.find(({ identifier }) => String(identifier) === String(entry.id))?.state;
    return state ? [{ entry, state }] : [];
  });
}
