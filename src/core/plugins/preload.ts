import { chunk } from 'es-toolkit';
import type { Preloading } from '../late/lateModule';
import { untilConnected } from '../network/connection';
import type { CellStyles, LayoutDocument } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';

type Plugins = readonly Pick<PluginRecord, 'identifier' | 'module'>[];

/** Late code of the app's own, and what plugins keep inside. */
const ownCode = new Set<Preloading['preload']>();
let isPreloading = false;

export function preloadWithRest(preload: Preloading['preload']): void {
  if (isPreloading) void preload();
  else ownCode.add(preload);
}

/** What a plugin's module shows is fetched only where the plugin serves. */
export function leaveToPlugin(module: unknown): void {
  for (const { preload } of lateCodeOf(module)) ownCode.delete(preload);
}

/** How many of a screen's rows are rendered at first, before the screen is scrolled. */
export const FIRST_ROWS = 5;

/** Fetches the code of what the home screen shows first, so that all of it is there at once. */
export async function preloadHomeScreen(
  { screens, navigations }: LayoutDocument,
  cellStyles: CellStyles,
  plugins: Plugins,
): Promise<void> {
  const home = screens?.find((screen) => screen.home);
  const rows = home?.ui_components?.slice(0, FIRST_ROWS);
  const named = textsIn([navigations, { ...home, ui_components: rows }]);
  // what builds the cells, and their buttons' actions
  for (const id of [...named]) textsIn(cellStyles[id], named);
  await preloadPlugins(plugins.filter(({ identifier }) => named.has(identifier)));
}

/** Asked for all at once, they would hold up a tap on a slow device for half a second. */
const AT_ONCE = 6;

/** Fetches all that is still to come, so that it opens at once, even without a network. */
export async function preloadRest(plugins: Plugins): Promise<void> {
  isPreloading = true;
  const rest = [...ownCode, ...lateCodeIn(plugins).map(({ preload }) => preload)];
  ownCode.clear();
  for (const some of chunk(rest, AT_ONCE)) {
    // each is asked for once, and older browsers keep to a failure
    await untilConnected();
    await Promise.all(some.map((preload) => preload()));
  }
}

export const preloadPlugins = (plugins: Plugins) =>
  Promise.all(lateCodeIn(plugins).map(({ preload }) => preload()));

const lateCodeIn = (plugins: Plugins) => plugins.flatMap(({ module }) => lateCodeOf(module));

/** A plugin's module is late itself, or holds members that are. */
const lateCodeOf = (module: unknown): readonly Preloading[] =>
  [module, ...Object.values(module ?? {})].filter(canPreload);

const canPreload = (part: unknown): part is Preloading =>
  typeof (part as Partial<Preloading> | undefined)?.preload === 'function';

function textsIn(value: unknown, found = new Set<string>()): Set<string> {
  if (typeof value === 'string') found.add(value);
  else if (value && typeof value === 'object') for (const part of Object.values(value)) textsIn(part, found);
  return found;
}
