import { chunk } from 'es-toolkit';
import type { Preloading } from '../late/lateModule';
import { untilConnected } from '../network/connection';
import type { CellStyles, LayoutDocument } from '../types/configuration';
import type { PluginRecord } from '../types/plugin';

type Plugins = readonly Pick<PluginRecord, 'identifier' | 'module'>[];

/** Functions that fetch late code which is not part of a plugin's module. */
const ownCode = new Set<Preloading['preload']>();
let isPreloading = false;

export function preloadWithRest(preload: Preloading['preload']): void {
  if (isPreloading) void preload();
  else ownCode.add(preload);
}

/** Leaves a plugin's code out of `ownCode`, because only platforms that use the plugin fetch that code. */
export function leaveToPlugin(module: unknown): void {
  for (const { preload } of lateCodeOf(module)) ownCode.delete(preload);
}

/** How many of a screen's rows are rendered at first, before the screen is scrolled. */
export const FIRST_ROWS = 5;

/** Fetches the code of everything that the home screen shows first, so that all of it appears at once. */
export async function preloadHomeScreen(
  { screens, navigations }: LayoutDocument,
  cellStyles: CellStyles,
  plugins: Plugins,
): Promise<void> {
  const home = screens?.find((screen) => screen.home);
  const rows = home?.ui_components?.slice(0, FIRST_ROWS);
  const named = textsIn([navigations, { ...home, ui_components: rows }]);
  // adds the plugins that render the cells, and the action plugins of the cells' buttons
  for (const id of [...named]) textsIn(cellStyles[id], named);
  await preloadPlugins(plugins.filter(({ identifier }) => named.has(identifier)));
}

/** How many scripts are fetched together. All at once would delay a tap on a slow device by half a second. */
const AT_ONCE = 6;

/** Fetches all remaining code, so that every screen opens at once, even without a network. */
export async function preloadRest(plugins: Plugins): Promise<void> {
  isPreloading = true;
  const rest = [...ownCode, ...lateCodeIn(plugins).map(({ preload }) => preload)];
  ownCode.clear();
  for (const some of chunk(rest, AT_ONCE)) {
    // a failure would last: code is preloaded only once, and older browsers never fetch a lost script again
    await untilConnected();
    await Promise.all(some.map((preload) => preload()));
  }
}

export const preloadPlugins = (plugins: Plugins) =>
  Promise.all(lateCodeIn(plugins).map(({ preload }) => preload()));

const lateCodeIn = (plugins: Plugins) => plugins.flatMap(({ module }) => lateCodeOf(module));

/** A plugin's module can be late code itself, or have members that are late code. */
const lateCodeOf = (module: unknown): readonly Preloading[] =>
  [module, ...Object.values(module ?? {})].filter(canPreload);

export const canPreload = (part: unknown): part is Preloading =>
  typeof (part as Partial<Preloading> | undefined)?.preload === 'function';

function textsIn(value: unknown, found = new Set<string>()): Set<string> {
  if (typeof value === 'string') found.add(value);
  else if (value && typeof value === 'object') for (const part of Object.values(value)) textsIn(part, found);
  return found;
}
