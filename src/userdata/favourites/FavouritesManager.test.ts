import { beforeEach, expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { setAllFavorites } from '../../core/bridge/localFavourites';
import { localStorage } from '../../core/bridge/storage';
import { http } from '../../core/utils/http';
import { FavouritesManager } from './FavouritesManager';
import type { FavouritesConfiguration } from './manifest';

const TEXTS = { default_label: 'Add', active_label: 'Remove' };
const FILM = { id: 'film', title: 'A film' };

let manager: FavouritesManager;
const configure = (config: Partial<FavouritesConfiguration>) =>
  manager.configure(config as FavouritesConfiguration, TEXTS);

beforeEach(async () => {
  createVettoStore();
  await setAllFavorites([]);
  manager = new FavouritesManager();
  configure({ mobile_flavour_1_active_asset: 'one', mobile_flavour_2_active_asset: 'two' });
  await manager.initializeState();
});

test('a toggled entry tells lists, its buttons and the caller, in this order', async () => {
  const told: unknown[] = [];
  manager.addDataSourceListener(({ entryState }) => told.push(['list', entryState.state]));
  manager.addListener('film', ({ state }) => told.push(['button', state]));
  manager.addListener('other', () => told.push('never'));
  const updateState = ({ state }: { state?: unknown }) => told.push(['caller', state]);

  await manager.invokeAction(FILM, { updateState });
  expect(manager.getEntryState(FILM)).toEqual({ state: 1, label: 'Remove', asset: ['one', 'two'] });
  await manager.invokeAction(FILM);
  expect(told).toEqual([
    ['list', 1],
    ['button', 1],
    ['caller', 1],
    ['list', 0],
    ['button', 0],
  ]);
});

test('synchronised favourites need a user, and come without duplicates or not at all', async () => {
  vi.useFakeTimers();
  const get = vi.spyOn(http, 'get').mockResolvedValue({ data: { entry: [FILM, FILM] } });
  configure({
    enable_server_sync: true,
    user_identifier_storage_key: 'user.id',
    synced_feed: { source: 'https://sync.example/feed' },
  });
  expect(manager.isActionAvailable()).toBe(false);

  for (const id of ['a', 'b', 'c']) await localStorage.setItem('id', id, 'user');
  expect(manager.isActionAvailable()).toBe(true);
  await vi.advanceTimersByTimeAsync(300);
  expect(get).toHaveBeenCalledTimes(1);
  expect(await manager.getState()).toEqual([FILM]);

  get.mockRejectedValue(new Error('Network Error'));
  await manager.initializeState();
  expect(await manager.getState()).toEqual([FILM]);
  vi.useRealTimers();
});
