import { camelCase, omit, pick } from 'es-toolkit';
import { cacheAssets, withStoredAssets } from '../../core/assetCache/cacheAssets';
import { findHome } from '../../core/documents/findHome';
import { type Documents, readDocument } from '../../core/documents/readDocument';
import { preloadHomeScreen } from '../../core/plugins/preload';
import { configurePlugin } from '../../core/plugins/registry';
import { appStore } from '../../core/store/appStore';
import { loadAppContextData, type StoreAction } from '../../core/store/context';
import type { BuiltInConfiguration, RuntimeConfigurationUrls } from '../../core/types/configuration';
import type { PluginRecord } from '../../core/types/plugin';
import { isTabletScreen, isTabletWindow } from '../../core/utils/deviceShape';
import { refreshFeedsOfChangedEndpoints } from '../../feeds/refreshFeedsOfChangedEndpoints';
import { host } from '../../host/host';
import { loadBuiltIn } from './builtIn';
import { documentKeys } from './documentKeys';
import { fetchDocument } from './fetchDocument';

const URL_KEY_SUFFIX = '_url';
/** The documents that a host with its own loader provides. */
const TYPE_KEYS = [
  'styles',
  'remoteConfigurations',
  'pluginConfigurations',
  'cellStyles',
  'layout',
  'pipesEndpoints',
] as const;

/** The parts of the store that belong to the layout in use. */
const LAYOUT_SLICES = ['rivers', 'contentTypes', 'cellStyles'] as const;

type RemoteDocuments = Partial<Documents>;

interface LayoutSelection {
  readonly runtimeConfigurationUrls?: RuntimeConfigurationUrls;
  readonly plugin: PluginRecord;
  readonly isTablet: boolean;
}

/**
 * Replaces the built-in configuration in the store with the published one. If a requested document does not
 * arrive, nothing changes.
 */
export async function getRemoteContextData(
  dispatch: (action: StoreAction) => unknown,
  runtimeConfigurationUrls: RuntimeConfigurationUrls,
  plugins: readonly PluginRecord[],
): Promise<void> {
  const isTablet = isTabletWindow();
  const selected = await selectLayout(plugins, runtimeConfigurationUrls, isTablet);
  const documents = host.AppLoaderBridge
    ? await loadFromHost()
    : await loadFromUrls(selected ?? runtimeConfigurationUrls, isTablet);
  const context = await contextOf(await withBuiltInDocuments(documents), isTablet, plugins, cacheAssets);
  const oldEndpoints = appStore.get('pipesEndpoints');
  // on a slow network, a link may have chosen another layout before the published one has arrived
  const isLayoutChosen = appStore.get('appData').isLayoutChosen === true;
  loadAppContextData(dispatch, isLayoutChosen ? omit(context, LAYOUT_SLICES) : context);
  refreshFeedsOfChangedEndpoints(oldEndpoints);
}

/** Loads the built-in configuration. It is used if no published one arrives, for example while offline. */
export async function loadBuiltInConfiguration(
  dispatch: (action: StoreAction) => unknown,
  configuration: BuiltInConfiguration,
  plugins: readonly PluginRecord[],
): Promise<void> {
  const rivers = appStore.get('rivers');
  const documents = omit(configuration, ['styles', 'runtimeConfigurationUrls']);
  const context = await contextOf(documents, isTabletScreen(), plugins, withStoredAssets);
  // the published configuration may have arrived in the meantime, and must not be replaced
  if (rivers === appStore.get('rivers')) loadAppContextData(dispatch, context);
}

const urlKeyToContext = (key: string) => camelCase(key.replace(URL_KEY_SUFFIX, '')) as keyof Documents;

async function loadFromHost(): Promise<RemoteDocuments> {
  return Object.assign({}, ...(await Promise.all(TYPE_KEYS.map(getPromiseForType))));
}

async function loadFromUrls(urls: RuntimeConfigurationUrls, isTablet: boolean): Promise<RemoteDocuments> {
  const { commonKeys, layoutKey, cellKey } = documentKeys(urls, isTablet);
  const documents = await Promise.all([
    loadLayout(urls, layoutKey, cellKey),
    ...commonKeys.filter((key) => key in urls).map(getPromiseForKey(urls)),
  ]);
  return Object.assign({}, ...documents);
}

/**
 * Loads the layout, and then its cell styles, whose address contains the layout's id. If the first request for
 * the layout fails, a second one follows, because the cell styles cannot be found without it.
 */
async function loadLayout(
  urls: RuntimeConfigurationUrls,
  layoutKey: string,
  cellKey: string,
): Promise<RemoteDocuments> {
  const load = getPromiseForKey(urls);
  const layoutData = await load(layoutKey).catch(() => load(layoutKey));

  const cellStylesUrl = urls[cellKey];
  if (cellStylesUrl === undefined) return layoutData;
  const { id } = layoutData.layout ?? layoutData.tabletLayout ?? {};
  const address = id && !cellStylesUrl.includes(id) ? withLayoutId(cellStylesUrl, id) : cellStylesUrl;
  return { ...layoutData, ...(await getPromiseForKey({ [cellKey]: address })(cellKey)) };
}

async function getPromiseForType(kind: keyof Documents): Promise<RemoteDocuments> {
  try {
    const text = await host.AppLoaderBridge?.getFile(kind, null);
    return { [kind]: readDocument(kind, JSON.parse(text as string)) };
  } catch (cause) {
    throw new Error(`cannot retrieve configuration data for ${kind}`, { cause });
  }
}

const getPromiseForKey =
  (urls: RuntimeConfigurationUrls) =>
  async (key: string): Promise<RemoteDocuments> => {
    try {
      return await getDocument(urls, key);
    } catch (cause) {
      throw new Error(`cannot retrieve configuration data for ${key}`, { cause });
    }
  };

/** Replaces the second-to-last segment of the address with the layout's id. */
function withLayoutId(url: string, layoutId: string): string {
  const segments = url.split('/');
  segments[segments.length - 2] = encodeURIComponent(layoutId);
  return segments.join('/');
}

/** Adds the built-in document for each missing one, and the built-in endpoints if none are published. */
async function withBuiltInDocuments({
  pipesEndpoints,
  ...others
}: RemoteDocuments): Promise<RemoteDocuments> {
  const documents: RemoteDocuments = pipesEndpoints?.endpoints ? { ...others, pipesEndpoints } : others;
  const hasCellStyles = documents.cellStyles ?? documents.tabletCellStyles;
  if (hasCellStyles && documents.remoteConfigurations && documents.pipesEndpoints) return documents;
  return {
    ...pick(await loadBuiltIn(), ['cellStyles', 'remoteConfigurations', 'pipesEndpoints']),
    ...documents,
  };
}

async function contextOf(
  documents: RemoteDocuments,
  isTablet: boolean,
  plugins: readonly PluginRecord[],
  withFiles: typeof cacheAssets,
) {
  const { layout: phoneLayout, tabletLayout, tabletCellStyles, ...rest } = documents;
  const asTablet = isTablet && tabletLayout && tabletCellStyles;
  const layout = asTablet ? tabletLayout : phoneLayout;
  const { pluginConfigurations } = rest;
  if (!layout || !pluginConfigurations) throw new Error('the published configuration is incomplete');
  findHome(layout, plugins);

  const cellStyles = (asTablet ? tabletCellStyles : rest.cellStyles) ?? {};
  const [cached] = await Promise.all([
    withFiles({ layout, pluginConfigurations, cellStyles }),
    preloadHomeScreen(layout, cellStyles, plugins),
  ]);
  return {
    ...rest,
    pluginConfigurations: cached.pluginConfigurations,
    cellStyles: cached.cellStyles,
    contentTypes: layout.content_types,
    // must come before the rivers, which look up their plugins
    plugins: plugins.map((plugin) => configurePlugin(plugin, cached.pluginConfigurations)),
    rivers: cached.layout,
  };
}

async function selectLayout(
  plugins: readonly PluginRecord[],
  runtimeConfigurationUrls: RuntimeConfigurationUrls,
  isTablet: boolean,
): Promise<RuntimeConfigurationUrls | undefined> {
  for (const plugin of plugins) {
    const module = plugin.module as
      | { selectLayout?: (selection: LayoutSelection) => Promise<RuntimeConfigurationUrls | undefined> }
      | undefined;
    if (typeof module?.selectLayout === 'function') {
      // the published configuration has not arrived yet
      const { pluginConfigurations } = await loadBuiltIn();
      const configured = configurePlugin(plugin, pluginConfigurations);
      return module.selectLayout({ runtimeConfigurationUrls, plugin: configured, isTablet });
    }
  }
  return undefined;
}

async function getDocument(urls: RuntimeConfigurationUrls, key: string): Promise<RemoteDocuments> {
  const url = urls[key];
  if (!url) throw new Error('no address');
  const { data } = await fetchDocument(url);
  const kind = urlKeyToContext(key);
  return { [kind]: readDocument(kind, data) };
}
