/*
 * Steps in when the action that loads the rivers passes, and sends other actions on unchanged. The
 * plugins are read from the state at that moment, so they must be loaded first. The layout id is
 * merged into the app data before the extended rivers reach the reducer.
 */
import type { Middleware } from 'redux';
import { localStorage, sessionStorage } from '../bridge/storage';
import { getPlugin } from '../plugins/lookup';
import { bridgeLogger } from '../utils/logger';
import { merge } from './appData';
import { LOAD_APP_CONTEXT, type StoreAction } from './context';
import type { Rivers, StoreState } from './types';

const LAYOUT_ID_KEY = 'rivers_configuration_id';

/** Adds the plugin's type to every loaded river, and stores the id of the rivers' layout. */
export const riversMiddleware: Middleware<unknown, StoreState> = (store) => (next) => (given) => {
  if (!given) throw new Error('action is undefined');
  const action = given as StoreAction;
  if (action.type !== LOAD_APP_CONTEXT('rivers')) return next(action);

  const { plugins } = store.getState();
  const rivers = Object.entries(action.payload as Rivers).map(([id, river]) => {
    // A river without a matching plugin gets its own type as `plugin_type`.
    const plugin = getPlugin(river.type, plugins);
    return [id, { ...river, plugin_type: plugin?.type ?? river.type }];
  });

  const layoutId = (action.meta as { layoutId?: string } | undefined)?.layoutId;
  if (layoutId) {
    store.dispatch(merge({ [LAYOUT_ID_KEY]: layoutId }));
    // The writes are not awaited; a failed one is logged and doesn't hold back the rivers.
    for (const storage of [sessionStorage, localStorage]) {
      storage
        .setItem(LAYOUT_ID_KEY, layoutId)
        .catch((error) => bridgeLogger.warning({ message: String(error) }));
    }
  }

  return next({ ...action, payload: Object.fromEntries(rivers) });
};
