import { getPlugin } from '../../core/plugins/lookup';
import { appStore } from '../../core/store/appStore';
import type { PluginModuleMembers, PluginRecord } from '../../core/types/plugin';
import { http } from '../../core/utils/http';
import { HEADERS, NETWORK_TIMEOUT } from './constants';

export interface RequestOptions {
  readonly params?: object;
  readonly headers?: object;
}

export interface DataAnswer {
  readonly data: unknown;
  readonly status: unknown;
  readonly headers?: unknown;
  readonly config?: unknown;
  readonly request?: unknown;
}

interface GetClient {
  get(url: string, options?: RequestOptions): Promise<DataAnswer>;
}
interface PostClient {
  post(url: string, body: unknown, options?: RequestOptions): Promise<DataAnswer>;
}

const PLUGIN_SCHEME = 'pipesv2://';

/** The identifier of the plugin that provides the data of a `pipesv2://` URL. */
export const pluginServing = (url: string): string | undefined => /^pipesv2:\/\/([^/?#]+)/.exec(url)?.[1];

const pipesHttp: GetClient & PostClient = {
  get: (url, options) => http.get(url, withDefaults(options)),
  post: (url, body, options) => http.post(url, body, withDefaults(options)),
};

/** The client that loads a URL. Undefined if the URL names a plugin without a data source. */
export function getClientForGetMethod(
  url: string,
  plugins: readonly PluginRecord[] = appStore.get('plugins'),
): GetClient | undefined {
  if (!url.startsWith(PLUGIN_SCHEME)) return pipesHttp;

  const module = getPlugin(pluginServing(url), plugins)?.module as PluginModuleMembers | undefined;
  // This client ignores the URL and options it is given, and asks the plugin again at each `get`.
  return module?.getDataSource && { get: async () => toDataAnswer(await module.getDataSource?.()) };
}

export const getClientForPostMethod = (_url: string): PostClient => pipesHttp;

/** A plugin's data source returns {data, status} or {feed}. */
function toDataAnswer(answer: unknown): DataAnswer {
  // A missing answer becomes undefined data with status 200. `feed` is used when `data` is null or
  // undefined, but an empty list in `data` is kept.
  const { data, status = 200, feed } = (answer ?? {}) as { data?: unknown; status?: unknown; feed?: unknown };
  return { data: data ?? feed, status };
}

/**
 * The headers are merged separately, because the spread of `options` alone would replace the
 * defaults, including `Accept`.
 */
const withDefaults = (options: RequestOptions = {}) => ({
  timeout: NETWORK_TIMEOUT,
  ...options,
  headers: { ...HEADERS, ...options.headers },
});
