import type { DataSourceRecord, PipesEndpoints } from '../core/types/configuration';
import { feedAddress, servicesOrigin } from './settings';

const playlists = `${servicesOrigin}/jw/playlists/`;
const get = { method: 'get', mime_type: 'application/json', context_keys: [], context_obj: [] };

/** The feed of a playlist of the broadcaster. */
export const playlist = (name: string): DataSourceRecord => ({ source: `${playlists}${name}`, type: null });

export const feed = (path: string): DataSourceRecord => ({ source: feedAddress(path), type: null });

/** The entries that a plugin stores on the device: downloads, favourites or started programmes. */
export const localFeed = (plugin: string): DataSourceRecord => ({
  source: `pipesv2://${plugin}`,
  type: null,
});

/** A feed that belongs to the entry that opened the screen. */
export const feedOfEntry = (family: string): DataSourceRecord => ({
  source: feedAddress(`${family}/{{id}}.json`),
  type: null,
  mapping: { id: { source: 'entry', property: 'id' } },
});

/** The results for the text typed on the search screen. */
export const searchFeed: DataSourceRecord = {
  source: feedAddress('search.json?q={{q}}'),
  type: null,
  mapping: { q: { source: 'search', property: 'q' } },
};

export const pipesEndpoints: { readonly endpoints: PipesEndpoints } = {
  endpoints: {
    'pipesv2://offline-content-button': get,
    'pipesv2://local_storage_favourites_action': get,
    'pipesv2://continue-watching': get,
    [`${servicesOrigin}/jw/all-series-playlists`]: get,
    [playlists]: {
      ...get,
      context_keys: ['version_name'],
      context_obj: [{ key: 'version_name', type: 'ctx' }],
    },
    [feedAddress('')]: get,
    [feedAddress('members.json')]: {
      ...get,
      context_obj: [{ key: 'lumeno-login-flow.token', type: 'bearerHeader' }],
    },
  },
};
