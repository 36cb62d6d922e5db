import { debounce, xorBy } from 'es-toolkit';
import { onChangeInOtherTab, setAllFavorites } from '../../core/bridge/localFavourites';
import { localStorage, type StorageChange } from '../../core/bridge/storage';
import type { PipesEntry } from '../../core/types/feed';
import type { EntryState } from '../../core/types/plugin';
import { isTV } from '../../core/utils/platform';
import { turns } from '../../core/utils/turns';
import { within } from '../../core/utils/within';
import type { Unsubscribe } from '../../host/contract';
import { onNetworkReturn } from '../../host/networkReturn';
import { type Change, ChangeLog } from '../sync/ChangeLog';
import { LONGEST_WAIT_FOR_SERVICE } from '../sync/longestWait';
import { getSessionStorageData, readSetItem } from '../sync/storageKey';
import { syncedFeedOf } from '../sync/syncedFeedOf';
import { favouritesLogger as logger } from './favouritesLogger';
import {
  type Favourites,
  isSynced,
  loadData,
  loadSyncedData,
  removeData,
  saveData,
} from './favouritesStorage';
import type { FavouritesConfiguration } from './manifest';
import { forgetMissed, reportMissed } from './reportChanges';

const RELOAD_DELAY = 300;

type EntryListener = (state: EntryState) => void;
type DataSourceListener = (change: { entryState: EntryState; entry: PipesEntry }) => void;

/** Keeps the favourites, and notifies the buttons and lists that show them of every change. */
export class FavouritesManager {
  static readonly instance = new FavouritesManager();

  private config: FavouritesConfiguration | undefined;
  private localizations: Readonly<Record<string, string>> = {};
  private state: Favourites = [];
  private userId: unknown;
  private dataSourceListeners: readonly DataSourceListener[] = [];
  private listeners: readonly { readonly entryId: PipesEntry['id']; readonly listener: EntryListener }[] = [];
  private stopWatching: readonly Unsubscribe[] = [];
  private hasStarted = false;

  /** Runs changes one after another, so that a quick second press sees the result of the first press. */
  private readonly inTurn = turns();
  private readonly changes = new ChangeLog();
  private loads = 0;

  constructor() {
    onChangeInOtherTab(() => void this.readStored());
  }

  configure = (config: FavouritesConfiguration, localizations: Readonly<Record<string, string>>): void => {
    const oldFeed = syncedFeedOf(this.config);
    this.config = config;
    this.localizations = localizations;
    for (const stop of this.stopWatching) stop();
    this.stopWatching = [];

    if (!isSynced(config)) return;
    // the published configuration, which turns server sync on or moves the feed, may arrive after the start
    if (this.hasStarted && syncedFeedOf(config) !== oldFeed) this.reload();
    this.stopWatching = [onNetworkReturn(() => void reportMissed(config, () => this.state))];

    const user = getSessionStorageData(config.user_identifier_storage_key);
    if (!user) return;
    this.getUserID()
      .then(this.invokeAllListeners)
      .catch((error) => logger.error(error));
    this.stopWatching = [...this.stopWatching, localStorage.addListener(user, this.sessionStorageListener)];
  };

  initializeState = async (): Promise<void> => {
    const { config } = this;
    this.hasStarted = true;
    await this.readStored();
    if (isSynced(config)) await within(LONGEST_WAIT_FOR_SERVICE, this.synchronise(config));
  };

  getState = async (): Promise<Favourites> => this.state;

  /** With server sync, only a signed-in user has favourites. */
  isActionAvailable = (): boolean => {
    const isAvailable = this.config?.enable_server_sync ? Boolean(this.userId) : true;
    logger.log(`Favorites action is availible: ${isAvailable}`);
    return isAvailable;
  };

  isInFavourites = (entry: PipesEntry): boolean => this.state.some(({ id }) => id === entry.id);

  getEntryState = (entry: PipesEntry): EntryState => {
    const isActive = this.isInFavourites(entry);
    return {
      state: isActive ? 1 : 0,
      label: isActive ? this.localizations.active_label : this.localizations.default_label,
      asset: this.assets(isActive ? 'active' : 'default'),
    };
  };

  addFavourite = (entry: PipesEntry): Promise<Favourites> => this.inTurn(() => this.change(saveData, entry));

  removeFavourite = (entry: PipesEntry): Promise<Favourites> =>
    this.inTurn(() => this.change(removeData, entry));

  invokeAction = (entry: PipesEntry, options?: { readonly updateState?: EntryListener }): Promise<void> =>
    this.inTurn(async () => {
      await this.change(this.isInFavourites(entry) ? removeData : saveData, entry);
      options?.updateState?.(this.getEntryState(entry));
    });

  addDataSourceListener = (listener: DataSourceListener): Unsubscribe => {
    this.dataSourceListeners = [...this.dataSourceListeners, listener];
    return () => {
      this.dataSourceListeners = this.dataSourceListeners.filter((known) => known !== listener);
    };
  };

  addListener = (entryId: PipesEntry['id'], listener: EntryListener): Unsubscribe => {
    this.listeners = [...this.listeners, { entryId, listener }];
    return () => {
      this.listeners = this.listeners.filter(
        (known) => known.listener !== listener || known.entryId !== entryId,
      );
    };
  };

  invokeListeners = (entryId: PipesEntry['id'], entryState: EntryState): void => {
    for (const known of this.listeners) if (known.entryId === entryId) known.listener(entryState);
  };

  /** Makes every button check again whether favourites are available. */
  private invokeAllListeners = (): void => {
    for (const { entryId, listener } of this.listeners) listener(this.getEntryState({ id: entryId }));
  };

  /** Loads the new user's favourites. The value may be a token, so only its presence is logged. */
  private sessionStorageListener = ({ key, namespace, value }: StorageChange): void => {
    const hasValue = Boolean(value);
    const message = `sessionStorageListener: Session storage observer received for key: ${key}, namespace: ${namespace}, has value: ${hasValue}, invoking sync data source`;
    logger.log({ message, data: { key, namespace, hasValue } });
    if (value !== this.userId) void forgetMissed();
    this.userId = value;
    this.invokeAllListeners();
    this.reload();
  };

  private readStored = (): Promise<void> =>
    this.inTurn(async () => this.replace(await loadData(this.config)));

  private reload = debounce(() => void this.initializeState(), RELOAD_DELAY);

  private async getUserID(): Promise<void> {
    this.userId = await readSetItem(this.config?.user_identifier_storage_key);
  }

  /** Takes the server's list, and adds the changes made here that the server's list does not contain yet. */
  private async synchronise(config: FavouritesConfiguration): Promise<void> {
    const changeAgain = this.changes.start();
    this.loads += 1;
    const load = this.loads;
    const unheard = await reportMissed(config, () => this.state);
    const theirs = await loadSyncedData(config);

    await this.inTurn(async () => {
      const known = unheard.reduce((list, entry) => this.asHere(entry)(list), theirs ?? []);
      const favourites = changeAgain(known);
      // an older request, perhaps for the previous user, may be answered last
      if (!theirs || load !== this.loads) return;
      this.replace(favourites);
      await setAllFavorites(favourites).catch(() => undefined); // `setAllFavorites` has logged the error
    });
  }

  /** Replaces the list. Notifies buttons and lists of every change, as they may already be on the screen. */
  private replace(favourites: Favourites): void {
    const changed = xorBy(this.state, favourites, ({ id }) => id);
    this.state = favourites;
    for (const entry of changed) this.announce(entry);
  }

  private async change(operation: typeof saveData, entry: PipesEntry): Promise<Favourites> {
    const before = this.state;
    // the stored list may also contain changes by another tab of the browser
    this.replace(await operation(this.config, entry, before));
    if (this.state !== before) this.changes.add(this.asHere(entry));
    // after a failure, the button must show the entry as it still is
    else this.announce(entry);
    return this.state;
  }

  /**
   * Returns a function that brings another list up to date: it adds the entry there if the current list has
   * it, and removes it otherwise.
   */
  private asHere(entry: PipesEntry): Change {
    const mine = this.state.filter(({ id }) => id === entry.id);
    return (list) => [...list.filter(({ id }) => id !== entry.id), ...mine];
  }

  private announce(entry: PipesEntry): void {
    const entryState = this.getEntryState(entry);
    for (const listener of this.dataSourceListeners) listener({ entryState, entry });
    this.invokeListeners(entry.id, entryState);
  }

  /** The second picture is for the focused button on televisions, and for flavour 2 elsewhere. */
  private assets(state: 'active' | 'default') {
    const { config } = this;
    return isTV()
      ? [config?.[`tv_flavour_1_${state}_asset`], config?.[`tv_flavour_1_focus_${state}_asset`]]
      : [config?.[`mobile_flavour_1_${state}_asset`], config?.[`mobile_flavour_2_${state}_asset`]];
  }
}
