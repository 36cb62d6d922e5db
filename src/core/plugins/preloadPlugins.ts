import type { CellStyles, LayoutDocument } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';
import type { Preloading } from './lateModule';

type Plugins = readonly PluginRecord[];

/** Fetches the code that the home screen is drawn with, so that all of it is there at once. */
export function preloadHomeScreen(
  { screens, navigations }: LayoutDocument,
  cellStyles: CellStyles,
  plugins: Plugins,
): Promise<void> {
  const home = [navigations, screens?.find((screen) => screen.home)];
  const cells = [...textsIn(home)].map((id) => cellStyles[id]?.plugin_identifier);
  return preloadPlugins([home, cells], plugins);
}

/** Fetches the late code of the plugins that a part of the configuration names. */
export async function preloadPlugins(part: unknown, plugins: Plugins): Promise<void> {
  const named = textsIn(part);
  const late = plugins
    .filter(({ identifier }) => named.has(identifier))
    .flatMap(({ module }) => [module, ...Object.values(module ?? {})])
    .filter(canPreload);
  await Promise.all(late.map((code) => code.preload()));
}

function textsIn(value: unknown, found = new Set<string>()): ReadonlySet<string> {
  if (typeof value === 'string') found.add(value);
  else if (value && typeof value === 'object') for (const part of Object.values(value)) textsIn(part, found);
  return found;
}

const canPreload = (part: unknown): part is Preloading =>
  typeof (part as Partial<Preloading> | undefined)?.preload === 'function';
