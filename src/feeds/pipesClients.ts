import { whenAsked } from '../core/late/whenAsked';
import type { AppData, StoreState } from '../core/store/types';
import type { PipesEndpoints } from '../core/types/configuration';
import type { PluginRecord } from '../core/types/plugin';
import { getContext } from './client/getContext';
import { VettoPipesClient } from './client/VettoPipesClient';
import { createError } from './requestErrors';
import type { PipesProvider } from './v1/types';

interface PipesClient {
  get(url: string): Promise<{ response?: unknown; code?: unknown }>;
  post(url: string, body?: object): Promise<{ response?: unknown; code?: unknown }>;
}

/** Few layouts are still served by the engine. */
const loadByEngine = whenAsked(async () => (await import('./v1/loadByEngine')).loadByEngine);

let v2Client: VettoPipesClient | undefined;

/** A new store starts with a client of its own. */
export function dropPipesClient(): void {
  v2Client = undefined;
}

function setVettoPipesV2Client(
  endpoints: PipesEndpoints | null,
  { appData }: { appData: AppData },
  plugins: readonly PluginRecord[],
): VettoPipesClient {
  v2Client = new VettoPipesClient({ endpoints, getContext: getContext({ appData }), plugins });
  return v2Client;
}

/** The client that serves the layout's version, with the configuration of now: the published one may come late. */
export function selectPipesClient({ appData, pipesEndpoints, plugins }: StoreState): PipesClient {
  if (appData.layoutVersion === 'v2') {
    if (!v2Client) return setVettoPipesV2Client(pipesEndpoints, { appData }, plugins);
    v2Client.setEndpoints(pipesEndpoints);
    v2Client.setGetContext(getContext({ appData }));
    v2Client.setPlugins(plugins);
    return v2Client;
  }
  const providers = plugins.filter(({ type, module }) => type === 'data_source_provider' && module);
  return engineClient(providers.map(({ module }) => module as PipesProvider));
}

/** The v1 engine in the v2 client's shape. */
const engineClient = (providers: readonly PipesProvider[]): PipesClient => ({
  get: (url) => loadByEngine(url, providers),
  post: async (url, params) => {
    throw createError(undefined, 'pipesV1 does not support POST request', { url, params });
  },
});
