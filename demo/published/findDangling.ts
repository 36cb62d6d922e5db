import { existsSync } from 'node:fs';
import { servicesOrigin } from '../../src/config/settings';
import type { BuiltInConfiguration, CellStyles, LayoutDocument } from '../../src/core/types/configuration';
import { findEndpointForUrl } from '../../src/feeds/client/findEndpointForUrl';
import { appPlugins, mergeWithCorePlugins, tvCorePlugins } from '../../src/pluginLists';
import { clips } from '../content/clips';
import { programmes } from '../content/programmes';
import { feedAt } from '../server/feeds';

/** A text in the configuration. */
interface Leaf {
  /** The names and keys that lead to the text. */
  readonly path: readonly string[];
  readonly value: string;
}

const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/;

/** These keys always name a plugin, whereas `type` and `identifier` do so only in some records. */
const PLUGIN_KEYS = ['component_type', 'plugin_identifier', 'navigation_type', 'action_identifier'];
/** The types of screens and nav items that are not plugins. */
const OWN_TYPES = [
  'general_content',
  'favorites',
  'label',
  'button',
  'url-nav-item',
  'tv_left_image',
  'tv_right_button',
];
/** Plugins that the native app around this one provides. */
const HOST_PLUGINS = ['nav_screen', 'firebase', 'di_manager_call', 'VettoPushPluginFirebase'];

const plugins = new Set(
  [...mergeWithCorePlugins(appPlugins), ...tvCorePlugins].map(({ identifier }) => identifier),
);

/** Lists the screens, cell styles, plugins, files and feeds that the configuration names but do not exist. */
export function findDangling(configuration: BuiltInConfiguration): readonly string[] {
  const { layout, tabletLayout, cellStyles, tabletCellStyles } = configuration;
  const ids = [...danglingIds(layout, cellStyles), ...danglingIds(tabletLayout, tabletCellStyles)];
  const others = leavesOf(configuration).filter(
    (leaf) => danglesAsPlugin(leaf) || danglesAsAddress(leaf.value, configuration),
  );
  return [...ids, ...others].map(({ path, value }) => `${path.join(' > ')}: ${value}`);
}

/** Finds the ids of missing screens and cell styles. */
function danglingIds(layout: LayoutDocument, cellStyles: CellStyles): readonly Leaf[] {
  const screens = new Set(layout.screens?.map(({ id }) => id));
  return leavesOf(layout).filter(({ path, value }) => {
    const key = path.at(-1);
    if (key === 'id' || !UUID.test(value)) return false;
    return key === 'cell_plugin_configuration_id' ? !Object.hasOwn(cellStyles, value) : !screens.has(value);
  });
}

function danglesAsPlugin({ path, value }: Leaf): boolean {
  const [owner, key = ''] = [path.at(-3), path.at(-1)];
  const isPlugin =
    PLUGIN_KEYS.includes(key) ||
    (key === 'type' && ['screens', 'nav_items'].includes(owner ?? '')) ||
    (key === 'identifier' && (owner === 'preload_plugins' || path.at(-2) === 'plugin'));
  return isPlugin && ![...plugins, ...OWN_TYPES, ...HOST_PLUGINS].includes(value);
}

function danglesAsAddress(value: string, { pipesEndpoints }: BuiltInConfiguration): boolean {
  const [, plugin] = value.match(/^pipesv2:\/\/([^/?]+)/) ?? [];
  if (plugin) return !plugins.has(plugin) || !findEndpointForUrl(value, pipesEndpoints.endpoints, 'get');
  if (!value.startsWith(`${servicesOrigin}/`)) return false;

  const { pathname, searchParams } = new URL(value.replaceAll('{{id}}', programmes[0]?.id ?? ''));
  const [, room, path = ''] = pathname.match(/^\/([^/]+)\/(.*)$/) ?? [];
  if (room === 'clips') return !Object.values(clips).some(({ file }) => file === path);
  if (room === 'pictures' || room === 'pages') return !existsSync(`demo/content/${room}/${path}`);
  if (room !== 'feeds' && room !== 'jw') return false;
  return (
    !findEndpointForUrl(value, pipesEndpoints.endpoints, 'get') ||
    !feedAt(path.replace('playlists/', ''), searchParams)
  );
}

/** Lists all texts of a value. A record of a list appears in the path by its `name`, or else by its index. */
function leavesOf(value: unknown, path: readonly string[] = []): readonly Leaf[] {
  if (typeof value === 'string') return [{ path, value }];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, child]) => {
    const name = Array.isArray(value) ? ((child as { name?: string } | null)?.name ?? key) : key;
    return leavesOf(child, [...path, name]);
  });
}
