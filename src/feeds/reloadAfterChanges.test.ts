/*
 * Checks that a feed cached by loadPipesData follows its source after the load has ended. Each
 * case loads an empty feed, changes the source twice and polls the store for the new entries.
 * Nothing is rendered, so the reload has to come from the listener that the load itself set up.
 */
import { beforeEach, expect, test } from 'vitest';
import { createVettoStore } from '../app/createVettoStore';
import { setAllFavorites } from '../core/bridge/localFavourites';
import { appStore } from '../core/store/appStore';
import { loadPipesData } from './loadPipesData';

const FILM = { id: 'film' };
class BegunFilms {
  private entries: readonly object[] = [];
  private tellOfChange = () => {};

  async getDataSource() {
    return { status: 200, data: { entry: this.entries } };
  }

  addDataSourceListener(reload: () => void) {
    this.tellOfChange = reload;
    return () => undefined;
  }

  change(entries: readonly object[]) {
    this.entries = entries;
    this.tellOfChange();
  }
}
const begun = new BegunFilms();

beforeEach(() => {
  createVettoStore({
    initialState: {
      appData: { layoutVersion: 'v2' },
      pipesEndpoints: { 'pipesv2://begun': {} },
      plugins: [{ name: 'begun', type: 'general', identifier: 'begun', module: begun }],
    },
  });
});

test.each([
  ['started films', 'pipesv2://begun', {}, (entries: readonly object[]) => begun.change(entries)],
  ['favourites', 'FAVOURITES', { loadLocalFavorites: true }, setAllFavorites],
])(
  'the cached feed of %s is reloaded after each change, even if no component shows it',
  async (_, url, options, change) => {
    const entries = () => appStore.get('vettoPipes')[url]?.data?.entry;
    await appStore.dispatch(loadPipesData(url, options));
    // An empty entry list still counts as cached data, so this load returns early, and the
    // listener of the first load must survive it.
    await appStore.dispatch(loadPipesData(url, options));
    expect(entries()).toEqual([]);

    await change([FILM]);
    // The listener starts the reload without handing back its promise, so the result is polled.
    await expect.poll(entries).toEqual([FILM]);
    await change([]);
    await expect.poll(entries).toEqual([]);
    expect(appStore.get('vettoPipes')[url]?.loading).toBe(false);
  },
);
