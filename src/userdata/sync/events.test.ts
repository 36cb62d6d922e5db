/*
 * Compares the serialised bodies of a favourite event and a watched-video event character by
 * character, and checks how a setting is split into namespace and key. Before each test, storage
 * is filled with the app's identity and a user id, and `http.post` is replaced, so the body can be
 * read back from the recorded call. Strings are compared because object equality would ignore the
 * order of members.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { localStorage, sessionStorage } from '../../core/bridge/storage';
import { http } from '../../core/utils/http';
import type { ContinueWatchingConfiguration } from '../continue-watching/configuration';
import { sendRequest } from '../continue-watching/serverSync';
import type { FavouritesConfiguration } from '../favourites/manifest';
import { sendFavouriteEvent } from '../favourites/sendFavouriteEvent';
import { getSessionStorageData } from './storageKey';

const URL = 'https://sync.example/events';

beforeEach(async () => {
  vi.spyOn(http, 'post').mockResolvedValue({ status: 200, data: null });
  await sessionStorage.setItem('bundleIdentifier', 'com.example.app', 'tessaline.v2');
  await sessionStorage.setItem('version_name', '1.2', 'tessaline.v2');
  await sessionStorage.setItem('urlScheme', ['pebblo', 'other']);
  // The outer spaces tell the two events apart: the favourite event keeps them, the watched-video
  // event sends `user`.
  await localStorage.setItem('id', ' user ', 'login');
});

afterEach(() => vi.restoreAllMocks());

const sentBody = () => JSON.stringify(vi.mocked(http.post).mock.calls[0]?.[1]);
/**
 * The id differs for each event, so it is blanked before the comparison. `entryId` and `videoId`
 * do not match, because the quote must stand directly before `id`.
 */
const ANY_ID = /"id":"[0-9a-f-]{36}"/;

test('a favourite event contains the token exactly as stored, and no time if the entry has none', async () => {
  const config = { remote_favourites_endpoint: URL, user_token_storage_key: 'login.id' };
  await sendFavouriteEvent('AddFavouriteItem', config as FavouritesConfiguration, {
    id: ' film ',
  });
  expect(sentBody().replace(ANY_ID, '"id":""')).toBe(
    '{"specversion":"1.0","datacontenttype":"applicastion/json","data":{"userIdentifier":" user ","entryId":"film"},' +
      '"source":"pebblo://com.example.app/versions/1.2","type":"com.tessaline.favorites.added.v1","id":""}',
  );
});

test('a watched-video event has its members in the order that servers expect, and is not sent without a user', async () => {
  const config: ContinueWatchingConfiguration = {
    watched_segment_url: URL,
    user_identifier_storage_key: 'login.id',
  };
  const extensions = {
    resumeTime: 130.5,
    progress: 0.5,
    resumeLastUpdate: '2026-01-01',
    'continue-watching': { episodeId: 7 },
  };
  await sendRequest('VIDEO_STOPPED', config, { id: 'film', extensions });
  expect(sentBody().replace(ANY_ID, '"id":""')).toBe(
    '{"specversion":"1.0","type":"com.tessaline.video.stopped.v1","datacontenttype":"applicastion/json",' +
      '"data":{"userIdentifier":"user","videoId":"film","secondsFromStart":"130.5","progress":0.5,"episodeId":7,' +
      '"status":"VIDEO_STOPPED"},"source":"pebblo://com.example.app/versions/1.2",' +
      '"subject":"Watched video segment 2026-01-01 progress: 0.5 film","id":"","time":"2026-01-01"}',
  );

  const nobody = { ...config, user_identifier_storage_key: '' };
  await expect(sendRequest('COMPLETED', nobody, { id: 'film', extensions })).rejects.toThrow(
    'addUserIdentifier',
  );
  // The one call is the accepted event above, so the rejected one failed before anything was
  // posted.
  expect(http.post).toHaveBeenCalledTimes(1);
});

// Spaces are trimmed from the whole setting, and parts after the second are dropped: `a.b.c` gives
// namespace `a` and key `b`.
test.each([
  [' login.token ', { namespace: 'login', key: 'token' }],
  ['a.b.c', { namespace: 'a', key: 'b' }],
  ['token', { key: 'token' }],
  ['  ', undefined],
  [undefined, undefined],
])('the setting %j refers to the stored item %j', (setting, item) => {
  expect(getSessionStorageData(setting)).toEqual(item);
});
