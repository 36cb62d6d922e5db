import { localStorage, type StorageChange, sessionStorage } from '../../core/bridge/storage';
import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import type { Unsubscribe } from '../../host/contract';
import { getSessionStorageData } from '../sync/storageKey';
import type { ContinueWatchingConfiguration } from './configuration';
import { continueWatchingLogger as logger } from './continueWatchingLogger';
import { inTurn, loadItemsFromStorage, logDecoratedFeed, setItemsInStorage } from './itemsStorage';
import {
  type ContinueWatchingItem,
  mergeData,
  mergeLocalAndRemoteEntries,
  sortByDate,
  validateMaxItems,
} from './resumeData';
import { loadRemoteItems, sendRequest, type WatchStatus } from './serverSync';

type Items = readonly ContinueWatchingItem[];
type Change = (items: Items) => Items;

const SYNC_INTERVAL = 3_600_000;
const DEFAULT_TEXTS = { feed_title: 'Continue Watching', feed_summary: '' };

/** Owns the list of videos that were begun: in memory, on the device and, when synchronised, with a server. */
export class Manager {
  private static instance: Manager | undefined;

  private state: Items = [];
  private ready = false;
  private listeners: readonly (() => void)[] = [];
  private config: ContinueWatchingConfiguration | undefined;
  private localizations: Readonly<Record<string, string>> = DEFAULT_TEXTS;
  private intervalID: ReturnType<typeof setInterval> | undefined;
  private logsFeeds = false;

  /** Whether the list stands on the stored one. Until then a write would lose what is stored. */
  private isRead = false;
  /** Made since the running load began, to be made again on what it brings. */
  private changes: readonly Change[] = [];
  private lastLoad: Promise<unknown> = Promise.resolve();

  static getInstance(): Manager {
    Manager.instance ??= new Manager();
    return Manager.instance;
  }

  setConfiguration(config: ContinueWatchingConfiguration, languageCode: string): void {
    this.config = config;
    this.localizations = config.localizations?.[languageCode] ?? DEFAULT_TEXTS;
    const message = `setConfiguration: with remote ${this.isSynced}`;
    logger.log({ message, data: { config: withoutUser(config), languageCode } });

    const user = getSessionStorageData(config.user_identifier_storage_key);
    // a login writes to the one, the host to the other
    if (user) for (const store of [sessionStorage, localStorage]) store.addListener(user, this.userListener);
  }

  /** Another user has another list. The value may be a token, so only its presence is logged. */
  private userListener = ({ key, namespace, value }: StorageChange): void => {
    const hasValue = Boolean(value);
    const message = `sessionStorageListener: Session storage observer received for key: ${key}, namespace: ${namespace}, has value: ${hasValue}, invoking sync data source`;
    logger.log({ message, data: { key, namespace, hasValue } });
    void this.getInitialState();
  };

  setupTimeInterval = (): void => {
    clearInterval(this.intervalID);
    this.intervalID = setInterval(() => void this.getInitialState(), SYNC_INTERVAL);
  };

  /** Loads the list; after a failure the known one stays. Loads follow one another. */
  getInitialState = (withRemote = true): Promise<Items> => {
    const load = this.lastLoad.then(async () => {
      await this.load(withRemote);
      this.setupTimeInterval();
      this.ready = true;
      return this.state;
    });
    this.lastLoad = load;
    return load;
  };

  setItem = async (entry: ContinueWatchingItem, eventType?: string): Promise<Items> => {
    const { id, title, extensions } = entry;
    this.apply((items) => [entry, ...items.filter((known) => known.id !== id)]);
    this.report('VIDEO_STOPPED', entry);
    const message = `Save item ${id}: ${title}, eventType: ${eventType}, progress: ${extensions?.progress}`;
    logger.debug({ message, data: { dataSource: this.state, item: entry } });
    this.invokeListeners();
    return this.state;
  };

  getItem = ({ id }: PipesEntry): ContinueWatchingItem | null =>
    this.state.find((known) => known.id === id) ?? null;

  removeItem = async (entry: ContinueWatchingItem): Promise<void> => {
    this.apply((items) => items.filter(({ id }) => id !== entry.id));
    this.report('COMPLETED', entry);
    const message = `Remove item ${entry.id}:${entry.title}`;
    logger.debug({ message, data: { dataSource: this.state, item: entry } });
    this.invokeListeners();
  };

  getLocalDataSource = async () => {
    try {
      if (!this.ready) await this.getInitialState(false);
      if (!this.config) throw new Error('Continue watching is not configured yet');
      return { status: 200, data: this.servedFeed(this.config) };
    } catch (error) {
      return { status: 500, error, data: {} };
    }
  };

  mergeMiddlewareFeed = (feed: PipesFeed): PipesFeed => {
    if (!feed) return feed;
    const result = mergeData(feed, this.state);
    const message = 'Feed was decorated with continue watching data';
    logger.log(this.logsFeeds ? { message, data: { result } } : message);
    return result;
  };

  addDataSourceListener = (listener: () => void): Unsubscribe => {
    this.listeners = [...this.listeners, listener];
    return () => {
      this.listeners = this.listeners.filter((known) => known !== listener);
    };
  };

  invokeListeners = (): void => {
    for (const listener of this.listeners) listener();
  };

  private get isSynced(): boolean {
    return Boolean(this.config?.enable_server_sync);
  }

  private async load(withRemote: boolean): Promise<void> {
    const remote = withRemote && this.isSynced;
    if (this.isRead) this.changes = [];
    try {
      this.logsFeeds = await logDecoratedFeed();
      const theirs = remote && this.config ? await loadRemoteItems(this.config) : [];
      await inTurn(async () => {
        await this.read((mine) => (remote ? mergeLocalAndRemoteEntries(mine, theirs) : mine));
        await this.write();
      });
      const message = `Load data completed with remote: ${remote}, success: true`;
      logger.log({ message, data: { result: this.state } });
    } catch (error) {
      const message = `Load data failed with remote: ${remote}, error: ${(error as Error).message}`;
      logger.error({ message, data: { error } });
    }
  }

  /** Takes the stored list, and makes the changes again that came meanwhile. */
  private async read(merge: Change): Promise<void> {
    const stored = merge(await loadItemsFromStorage());
    this.state = this.changes.reduce((items, change) => change(items), stored);
    this.state = this.trim(this.state);
    this.isRead = true;
  }

  private async write(): Promise<void> {
    try {
      await setItemsInStorage(this.state);
    } catch (error) {
      const message = `Save local data failed error: ${(error as Error).message}`;
      logger.error({ message, data: { error } });
    }
  }

  /** Changes the list at once, and the stored one after it. */
  private apply(change: Change): void {
    this.changes = [...this.changes, change];
    this.state = this.trim(change(this.state));
    inTurn(async () => {
      if (!this.isRead) await this.read((items) => items);
      await this.write();
    }).catch((error) => {
      const message = `Save data failed with remote: ${this.isSynced}, error: ${error.message}`;
      logger.error({ message, data: { error } });
    });
  }

  private trim(items: Items): Items {
    return sortByDate(items).slice(0, validateMaxItems(this.config?.auto_resume_maximum_items));
  }

  /** Goes out beside the change on the device, which stands whatever becomes of the event. */
  private report(status: WatchStatus, entry: ContinueWatchingItem): void {
    if (!this.config || !this.isSynced) return;
    sendRequest(status, this.config, entry).catch((error) => {
      const operation = status === 'COMPLETED' ? 'Remove' : 'Save';
      // the message alone: the request that failed carries the user
      logger.error(`${operation} data failed with remote: true, error: ${error.message}`);
    });
  }

  private servedFeed({ image_asset_key, image_asset_url }: ContinueWatchingConfiguration) {
    const image = { key: image_asset_key || 'image_base', src: image_asset_url || '', type: 'image' };
    return {
      id: 'continue-watching-feed',
      title: this.localizations.feed_title,
      summary: this.localizations.feed_summary,
      media_group: [{ type: 'image', media_item: [image] }],
      entry: this.state,
    };
  }
}

const withoutUser = ({ debug_mock_user_id_value: _, ...config }: ContinueWatchingConfiguration) => config;
