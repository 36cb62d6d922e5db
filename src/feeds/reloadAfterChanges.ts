import { favoritesListener, onChangeInOtherTab } from '../core/bridge/localFavourites';
import { getPlugin } from '../core/plugins/lookup';
import type { StoreState } from '../core/store/types';
import type { PluginModuleMembers } from '../core/types/plugin';
import { pluginServing } from './client/dataClients';

type Listen = (reload: () => void) => unknown;

const listenToFavourites: Listen = (reload) => {
  favoritesListener.on('FAVORITES_CHANGED', () => reload());
  onChangeInOtherTab(reload);
};

/** By feed URL: the function that added the listener for the feed's changes. */
const followed = new Map<string, Listen>();

/**
 * Calls `reload` after each change of the data on the device that the feed shows: favourites, started films
 * or downloads. Continues as long as the app runs. A component can't do this: React ends the effects of
 * covered screens, so their rows would miss the changes.
 */
export function reloadAfterChanges(
  url: string,
  { plugins }: Pick<StoreState, 'plugins'>,
  isFavouritesList: boolean | undefined,
  reload: () => void,
): void {
  const module = getPlugin(pluginServing(url), plugins)?.module as PluginModuleMembers | undefined;
  const listen = isFavouritesList ? listenToFavourites : module?.addDataSourceListener;
  if (!listen || followed.get(url) === listen) return;
  followed.set(url, listen);
  listen.call(module, reload);
}
