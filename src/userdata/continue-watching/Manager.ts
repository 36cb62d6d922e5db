import { isEqual } from 'es-toolkit';
import { localStorage, type StorageChange, sessionStorage } from '../../core/bridge/storage';
import { whenAsked } from '../../core/late/whenAsked';
import type { PipesEntry, PipesFeed } from '../../core/types/feed';
import { signal } from '../../core/utils/observable';
import { within } from '../../core/utils/within';
import { type Change, ChangeLog } from '../sync/ChangeLog';
import { LONGEST_WAIT_FOR_SERVICE } from '../sync/longestWait';
import { getSessionStorageData } from '../sync/storageKey';
import { syncedFeedOf } from '../sync/syncedFeedOf';
import type { ContinueWatchingConfiguration } from './configuration';
import { continueWatchingLogger as logger } from './continueWatchingLogger';
import { logDecoratedFeed, storedItems } from './itemsStorage';
import {
  type ContinueWatchingItem,
  hasContent,
  mergeData,
  mergeLocalAndRemoteEntries,
  sortByDate,
  validateMaxItems,
} from './resumeData';
import type { WatchStatus } from './serverSync';

type Items = readonly ContinueWatchingItem[];

const loadRemoteItems = whenAsked(async () => (await import('./serverSync')).loadRemoteItems);
const sendRequest = whenAsked(async () => (await import('./serverSync')).sendRequest);

const SYNC_INTERVAL = 3_600_000;
const DEFAULT_TEXTS = { feed_title: 'Continue Watching', feed_summary: '' };

/** Keeps the list of started videos in memory and on the device, and on a server if server sync is on. */
export class Manager {
  private static instance: Manager | undefined;

  private state: Items = [];
  private ready = false;
  private hasStarted = false;
  private readonly news = signal();
  private config: ContinueWatchingConfiguration | undefined;
  private localizations: Readonly<Record<string, string>> = DEFAULT_TEXTS;
  private intervalID: ReturnType<typeof setInterval> | undefined;
  private logsFeeds = false;

  private readonly changes = new ChangeLog();
  /** The changes that are not in the stored list yet. */
  private unsaved: readonly Change[] = [];

  static getInstance(): Manager {
    Manager.instance ??= new Manager();
    return Manager.instance;
  }

  setConfiguration(config: ContinueWatchingConfiguration, languageCode: string): void {
    const oldFeed = syncedFeedOf(this.config);
    this.config = config;
    this.localizations = config.localizations?.[languageCode] ?? DEFAULT_TEXTS;
    const message = `setConfiguration: with remote ${this.isSynced}`;
    logger.log({ message, data: { config: withoutUser(config), languageCode } });

    const user = getSessionStorageData(config.user_identifier_storage_key);
    // a login writes the user's id to one of the two storages, and the host writes it to the other
    if (user) for (const store of [sessionStorage, localStorage]) store.addListener(user, this.userListener);

    // the published configuration, which turns server sync on or moves the feed, may arrive after the start
    if (this.hasStarted && this.isSynced && syncedFeedOf(config) !== oldFeed) void this.getInitialState();
  }

  /** Loads the new user's list. The value may be a token, so only its presence is logged. */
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

  /** Loads the list. If loading fails, the list in memory stays. */
  getInitialState = async (withRemote = true): Promise<Items> => {
    this.hasStarted = true;
    const remote = withRemote && this.isSynced;
    await this.load(remote);
    this.setupTimeInterval();
    this.ready = true;
    if (remote) await within(LONGEST_WAIT_FOR_SERVICE, this.synchronise());
    return this.state;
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
    const result = mergeData(feed, this.state.slice(0, this.maximum));
    const message = 'Feed was decorated with continue watching data';
    logger.log(this.logsFeeds ? { message, data: { result } } : message);
    return result;
  };

  addDataSourceListener = this.news.subscribe;

  invokeListeners = this.news.send;

  private get isSynced(): boolean {
    return Boolean(this.config?.enable_server_sync);
  }

  private async load(remote: boolean): Promise<void> {
    try {
      this.logsFeeds = await logDecoratedFeed();
      await this.update((items) => items);
      const message = `Load data completed with remote: ${remote}, success: true`;
      logger.log({ message, data: { result: this.state } });
    } catch (error) {
      logFailedLoad(remote, error);
    }
  }

  /** Merges the server's list into this one, and notifies the feeds that already show the old list. */
  private async synchronise(): Promise<void> {
    if (!this.config) return;
    const changeAgain = this.changes.start();
    const theirs = await loadRemoteItems(this.config).catch((error) => {
      logFailedLoad(true, error);
      return [];
    });
    const before = this.state;
    try {
      await this.update((mine) => changeAgain(mergeLocalAndRemoteEntries(mine, theirs)));
    } catch (error) {
      logFailedLoad(true, error);
    }
    if (!isEqual(before, this.state)) this.invokeListeners();
  }

  /** Changes the list in memory at once, and then the stored list. */
  private apply(change: Change): void {
    this.changes.add(change);
    this.state = this.changed(change, this.state);
    this.update(change).catch((error) => {
      const message = `Save data failed with remote: ${this.isSynced}, error: ${error.message}`;
      logger.error({ message, data: { error } });
    });
  }

  /**
   * Applies a change, and earlier changes that could not be stored, to the stored list. The list is read every
   * time, because another tab may have changed it.
   */
  private update(change: Change): Promise<void> {
    this.unsaved = [...this.unsaved, change];
    return storedItems.inTurn(async () => {
      const stored = await storedItems.read();
      const { unsaved } = this;
      this.state = this.changed((items) => unsaved.reduce((list, next) => next(list), items), stored);
      try {
        await storedItems.write(this.state);
        this.unsaved = this.unsaved.slice(unsaved.length);
      } catch (error) {
        logger.error({
          message: `Save local data failed error: ${(error as Error).message}`,
          data: { error },
        });
      }
    });
  }

  /**
   * Applies a change. New entries cannot make the list longer than the maximum, but a longer list is not cut:
   * without a network, a lower built-in maximum may apply instead of the published one.
   */
  private changed(change: Change, items: Items): Items {
    return sortByDate(change(items)).slice(0, Math.max(this.maximum, items.length));
  }

  private get maximum(): number {
    return validateMaxItems(this.config?.auto_resume_maximum_items);
  }

  /** Reports a change to the server. The change on the device stays even if the report fails. */
  private report(status: WatchStatus, entry: ContinueWatchingItem): void {
    if (!this.config || !this.isSynced) return;
    sendRequest(status, this.config, entry).catch((error) => {
      const operation = status === 'COMPLETED' ? 'Remove' : 'Save';
      // only the message is logged, because the error also contains the request with the user's identifier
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
      entry: this.state.filter(hasContent).slice(0, this.maximum),
    };
  }
}

function logFailedLoad(remote: boolean, error: unknown): void {
  const message = `Load data failed with remote: ${remote}, error: ${(error as Error).message}`;
  logger.error({ message, data: { error } });
}

const withoutUser = ({ debug_mock_user_id_value: _, ...config }: ContinueWatchingConfiguration) => config;
