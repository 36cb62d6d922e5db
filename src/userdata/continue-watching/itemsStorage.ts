import { localStorage } from '../../core/bridge/storage';
import { CONTINUE_WATCHING } from './manifest';
import type { ContinueWatchingItem } from './resumeData';

type Items = readonly ContinueWatchingItem[];

/** A debug flag that is set by hand. */
const LOG_FLAG = 'log_decorated_feed';

let lastTask: Promise<unknown> = Promise.resolve();

/** Storage tasks wait for one another: the list is always written whole. */
export function inTurn<T>(task: () => Promise<T>): Promise<T> {
  const result = lastTask.then(task);
  lastTask = result.catch(() => undefined);
  return result;
}

export const loadItemsFromStorage = async (): Promise<Items> =>
  ((await localStorage.getItem(CONTINUE_WATCHING, CONTINUE_WATCHING)) as Items | undefined) || [];

export const setItemsInStorage = (items: Items): Promise<void> =>
  localStorage.setItem(CONTINUE_WATCHING, items, CONTINUE_WATCHING);

export const logDecoratedFeed = async (): Promise<boolean> =>
  Boolean(await localStorage.getItem(LOG_FLAG, CONTINUE_WATCHING));
