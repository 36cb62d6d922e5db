import { beforeEach, expect, test } from 'vitest';
import { createVettoStore } from '../app/createVettoStore';
import { setAllFavorites } from '../core/bridge/localFavourites';
import { appStore } from '../core/store/appStore';
import { loadPipesData } from './loadPipesData';

const FILM = { id: 'film' };
let begun: readonly object[] = [];
let tellOfChange = () => {};
const module = {
  getDataSource: async () => ({ status: 200, data: { entry: begun } }),
  addDataSourceListener: (reload: () => void) => {
    tellOfChange = reload;
    return () => undefined;
  },
};
const changeBegun = (entries: readonly object[]) => {
  begun = entries;
  tellOfChange();
};

beforeEach(() => {
  createVettoStore({
    initialState: {
      appData: { layoutVersion: 'v2' },
      pipesEndpoints: { 'pipesv2://begun': {} },
      plugins: [{ name: 'begun', type: 'general', identifier: 'begun', module }],
    },
  });
});

test.each([
  ['started films', 'pipesv2://begun', {}, changeBegun],
  ['favourites', 'FAVOURITES', { loadLocalFavorites: true }, setAllFavorites],
])(
  'the cached feed of %s is reloaded after each change, even if no component shows it',
  async (_, url, options, change) => {
    const entries = () => appStore.get('vettoPipes')[url]?.data?.entry;
    await appStore.dispatch(loadPipesData(url, options));
    await appStore.dispatch(loadPipesData(url, options));
    expect(entries()).toEqual([]);

    await change([FILM]);
    await expect.poll(entries).toEqual([FILM]);
    await change([]);
    await expect.poll(entries).toEqual([]);
    expect(appStore.get('vettoPipes')[url]?.loading).toBe(false);
  },
);
