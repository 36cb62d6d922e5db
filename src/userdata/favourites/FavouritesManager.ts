import { debounce } from 'es-toolkit';
import { localStorage, type StorageChange } from '../../core/bridge/storage';
import type { PipesEntry } from '../../core/types/feed';
import type { EntryState } from '../../core/types/plugin';
import { isTV } from '../../core/utils/platform';
import type { Unsubscribe } from '../../host/contract';
import { getSessionStorageData, readSetItem } from '../sync/storageKey';
import { favouritesLogger as logger } from './favouritesLogger';
import { type Favourites, loadData, removeData, saveData } from './favouritesStorage';
import type { FavouritesConfiguration } from './manifest';

const RELOAD_DELAY = 300;

type EntryListener = (state: EntryState) => void;
type DataSourceListener = (change: { entryState: EntryState; entry: PipesEntry }) => void;

/** Holds the favourites, and tells the buttons and lists that show them of each change. */
export class FavouritesManager {
  static readonly instance = new FavouritesManager();

  private config: FavouritesConfiguration | undefined;
  private localizations: Readonly<Record<string, string>> = {};
  private state: Favourites = [];
  private userId: unknown;
  private dataSourceListeners: readonly DataSourceListener[] = [];
  private listeners: readonly { readonly entryId: PipesEntry['id']; readonly listener: EntryListener }[] = [];
  private stopWatchingUser: Unsubscribe | undefined;

  configure = (config: FavouritesConfiguration, localizations: Readonly<Record<string, string>>): void => {
    this.config = config;
    this.localizations = localizations;
    this.stopWatchingUser?.();

    const user = getSessionStorageData(config.user_identifier_storage_key);
    if (!config.enable_server_sync || !user) return;
    this.getUserID()
      .then(this.invokeAllListeners)
      .catch((error) => logger.error(error));
    this.stopWatchingUser = localStorage.addListener(user, this.sessionStorageListener);
  };

  initializeState = async (): Promise<void> => {
    this.state = await loadData(this.config);
    this.invokeAllListeners();
  };

  getState = async (): Promise<Favourites> => this.state;

  /** With server sync there are favourites for a signed-in user only. */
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

  addFavourite = async (entry: PipesEntry): Promise<Favourites> =>
    this.update(entry, await saveData(this.config, entry, this.state));

  removeFavourite = async (entry: PipesEntry): Promise<Favourites> =>
    this.update(entry, await removeData(this.config, entry, this.state));

  invokeAction = async (
    entry: PipesEntry,
    options?: { readonly updateState?: EntryListener },
  ): Promise<void> => {
    await (this.isInFavourites(entry) ? this.removeFavourite(entry) : this.addFavourite(entry));
    this.invokeListeners(entry.id, this.getEntryState(entry));
    options?.updateState?.(this.getEntryState(entry));
  };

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

  /** Each button asks anew whether its action is available. */
  private invokeAllListeners = (): void => {
    for (const { entryId, listener } of this.listeners) listener(this.getEntryState({ id: entryId }));
  };

  /** Another user has other favourites. The value may be a token, so only its presence is logged. */
  private sessionStorageListener = ({ key, namespace, value }: StorageChange): void => {
    const hasValue = Boolean(value);
    const message = `sessionStorageListener: Session storage observer received for key: ${key}, namespace: ${namespace}, has value: ${hasValue}, invoking sync data source`;
    logger.log({ message, data: { key, namespace, hasValue } });
    this.userId = value;
    this.invokeAllListeners();
    this.reload();
  };

  private reload = debounce(() => void this.initializeState(), RELOAD_DELAY);

  private async getUserID(): Promise<void> {
    this.userId = await readSetItem(this.config?.user_identifier_storage_key);
  }

  private update(entry: PipesEntry, state: Favourites): Favourites {
    this.state = state;
    const entryState = this.getEntryState(entry);
    for (const listener of this.dataSourceListeners) listener({ entryState, entry });
    return state;
  }

  /** On televisions the second picture is the focused one, elsewhere it is the other flavour's. */
  private assets(state: 'active' | 'default') {
    const { config } = this;
    return isTV()
      ? [config?.[`tv_flavour_1_${state}_asset`], config?.[`tv_flavour_1_focus_${state}_asset`]]
      : [config?.[`mobile_flavour_1_${state}_asset`], config?.[`mobile_flavour_2_${state}_asset`]];
  }
}
