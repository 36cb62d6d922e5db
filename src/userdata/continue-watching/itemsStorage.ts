import { StoredList } from '../../core/bridge/StoredList';
import { localStorage } from '../../core/bridge/storage';
import { CONTINUE_WATCHING } from './manifest';

/** A debugging flag that developers set by hand in the storage. */
const LOG_FLAG = 'log_decorated_feed';

export const storedItems = new StoredList(CONTINUE_WATCHING, CONTINUE_WATCHING);

export const logDecoratedFeed = async (): Promise<boolean> =>
  Boolean(await localStorage.getItem(LOG_FLAG, CONTINUE_WATCHING));
