export interface PipesFeed {
  readonly id?: string | number;
  readonly title?: string;
  readonly summary?: string;
  readonly type?: { readonly value: string };
  readonly entry?: readonly PipesEntry[];
  /** The next page's URL. */
  readonly next?: string;
  /** The pages as they were loaded. Missing until a further page has been added. */
  readonly loadedPages?: readonly PipesFeed[];
  readonly extensions?: Readonly<Record<string, unknown>>;
  readonly [key: string]: unknown;
}

export interface PipesEntry {
  readonly id?: string | number;
  readonly title?: string;
  readonly summary?: string;
  readonly type?: { readonly value: string };
  readonly content?: { readonly src?: string; readonly type?: string };
  readonly media_group?: readonly MediaGroup[];
  readonly extensions?: Readonly<Record<string, unknown>>;
  readonly link?: { readonly href?: string; readonly rel?: string };
  /** The id of the screen that shows this entry. Without an id, the entry's type decides. */
  readonly screen_type?: string | null;
  readonly [key: string]: unknown;
}

export interface MediaGroup {
  readonly type: string;
  readonly media_item?: readonly MediaItem[] | MediaItem;
}

export interface MediaItem {
  readonly key?: string;
  readonly src: string;
  readonly scale?: string;
  readonly type?: string;
}

export interface FeedCacheRecord {
  readonly url?: string;
  readonly loading: boolean;
  readonly data?: PipesFeed | null;
  readonly error?: unknown;
  /** True while a failed feed is requested again silently. Its error stays until the response arrives. */
  readonly isRetried?: boolean;
  /** True if the feed must be requested again, because the endpoints have changed since. */
  readonly isOutdated?: boolean;
  /** How often the feed was cleared. By this number, a request notices that its answer is no longer wanted. */
  readonly timesCleared?: number;
}
