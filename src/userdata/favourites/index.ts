/*
 * Registers the favourites as a plugin that is both an action, through its context, and a data
 * source. Lists read the manager's current state and subscribe to the same manager for later
 * changes.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { Context, ContextProvider } from './FavouritesContext';
import { FavouritesManager } from './FavouritesManager';
import { FAVOURITES_ACTION } from './manifest';

/**
 * These methods can be detached from the instance only because they are arrow function fields,
 * which keep their `this`.
 */
const { addDataSourceListener, getState } = FavouritesManager.instance;

export default exportPlugin(
  'localFavourites',
  {
    actionName: 'favourites',
    contextProvider: ContextProvider,
    context: Context,
    addDataSourceListener,
    // Reads the list in memory, so before the stored favourites are loaded the entry is an empty
    // list, still with status 200.
    getDataSource: async () => ({
      status: 200,
      data: {
        id: FAVOURITES_ACTION,
        title: 'Favorites',
        type: { value: 'feed' },
        entry: await getState(),
      },
    }),
  },
  'general',
  FAVOURITES_ACTION,
);
