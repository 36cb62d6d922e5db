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

/** The code of the older engine is loaded only when it is needed, because few layouts still use it. */
const loadByEngine = whenAsked(async () => (await import('./v1/loadByEngine')).loadByEngine);

let v2Client: VettoPipesClient | undefined;

/** Removes the client, so that a new store creates its own. */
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

/**
 * Returns the client for the layout's version, with the current configuration. The published configuration
 * may arrive after the client was created.
 */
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

/** Wraps the v1 engine, so that it has the same methods as the v2 client. */
const engineClient = (providers: readonly PipesProvider[]): PipesClient => ({
  get: (url) => loadByEngine(url, providers),
  post: async (url, params) => {
    throw createError(undefined, 'pipesV1 does not support POST request', { url, params });
  },
});
