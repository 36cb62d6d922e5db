/*
 * Answers feed requests by forwarding them to a proxy, with the country token in an encoded `ctx`
 * parameter. The handler first sees to it that the session storage holds the token; then
 * `loadFeed` picks the endpoint, and `encodeContext` reads the token back from the storage. These
 * steps share nothing but the storage key and namespace, so their order matters. What `loadFeed`
 * throws reaches the app through the bridge's `throwError`.
 */
import { encode as encodeBase64 } from 'js-base64';
import { feedProxyUrl } from '../../../../config/settings';
import { SESSION_NAMESPACE } from '../../../../core/bridge/storage';
import { http } from '../../../../core/utils/http';
import { NETWORK_TIMEOUT } from '../../../client/constants';
import { loadDeviceToken } from '../../../deviceToken';
import type { PipesProvider, ProviderBridge, RequestParameters } from '../../types';

const GEO_KEY = 'geoCountry';

const requestTypes = [
  {
    label: 'jw',
    value: 'jw',
    endpoint: 'jw',
    documentation: {
      link: '',
      input_description: '',
      input_placeholder: '',
      input_description_image_url: '',
    },
  },
] as const;

const endpoints = [{ name: 'jw', contextKeys: [GEO_KEY], remoteUrl: feedProxyUrl }] as const;

/** Loads the broadcaster's feeds from its proxy, which needs to know the viewer's country. */
export const pebbloProvider: PipesProvider = {
  name: 'pebblo-dsp',
  manifest: {
    handlers: ['HEALTH', 'jw'],
    help: { search: { description: '', params: { url: '' } } },
  },
  test: { testCommand: 'pebblo-dsp://fetchData?type=HEALTH' },
  handler: (bridge) => async (parameters) => {
    try {
      await ensureGeoToken(bridge);
      bridge.sendResponse(
        parameters.type === 'HEALTH' ? { title: 'ok' } : await loadFeed(bridge, parameters),
      );
    } catch (error) {
      bridge.throwError(error);
    }
  },
};

/** Loads the token with the viewer's country once in a session. Without it, feeds are still requested. */
async function ensureGeoToken({ getSessionStoreItem, setSessionStoreItem }: ProviderBridge): Promise<void> {
  try {
    if (await getSessionStoreItem(GEO_KEY, SESSION_NAMESPACE)) return;
    const token = await loadDeviceToken();
    // An empty token isn't stored, so the next request asks for it again.
    if (token) await setSessionStoreItem(GEO_KEY, token, SESSION_NAMESPACE);
  } catch (error) {
    console.error('The device information could not be loaded', (error as Error).message);
  }
}

async function loadFeed(bridge: ProviderBridge, { type, url, q }: RequestParameters): Promise<unknown> {
  // An unknown type gives an undefined name, which matches no endpoint and so ends in the error
  // below.
  const name = requestTypes.find(({ value }) => value === type)?.endpoint;
  const endpoint = endpoints.find((candidate) => candidate.name === name);
  if (!endpoint) throw new Error(`unknown request type "${type}"`);
  if (!url) throw new Error('the request names no feed');

  // The feed's address brings its own query: `playlists/abc?feedTitle=Cartoons` becomes the path
  // `playlists/abc` and the parameter `feedTitle`.
  const [path, query] = url.split('?');
  const ctx = await encodeContext(bridge, endpoint.contextKeys);
  // The spread must come first: a `ctx` in the feed's own query is then replaced by the one made
  // here.
  const params = { ...Object.fromEntries(new URLSearchParams(query)), q, ctx };
  const { data } = await http.get(`${endpoint.remoteUrl}/${path}`, { params, timeout: NETWORK_TIMEOUT });
  return data;
}

async function encodeContext(bridge: ProviderBridge, keys: readonly string[]): Promise<string> {
  const values = await Promise.all(keys.map((key) => bridge.getSessionStoreItem(key, SESSION_NAMESPACE)));
  // With the token `geo`, the text that is encoded is `{"geoCountry":"geo"}`. JSON leaves out a
  // key whose value is undefined.
  return encodeBase64(JSON.stringify(Object.fromEntries(keys.map((key, index) => [key, values[index]]))));
}
