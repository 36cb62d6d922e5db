import QuickLRU from 'quick-lru';
import type { CellRenderer } from '../../cells/engine/types';
import { useStoreState } from '../../core/store/bindings';
import type { StoreState } from '../../core/store/types';
import type { UIComponentRecord } from '../../core/types/configuration';
import { useIsRTL } from '../../core/utils/localization';
import { CellRendererResolver } from './CellRendererResolver';

const cellRenderers = new QuickLRU<string, CellRenderer>({ maxSize: 1000 });

/**
 * Returns the component's cell renderer. Components don't share one, because the cells of a plugin may use any
 * value in the component's record.
 */
export function useCellResolver({ component }: { component: UIComponentRecord }): CellRenderer {
  const isRTL = useIsRTL();
  const plugins = useStoreState((state) => state.plugins);
  const styles = useStoreState((state) => state.styles);
  const cellStyles = useStoreState((state) => state.cellStyles);

  const key = [
    component.id,
    component.component_type,
    component.styles?.cell_plugin_configuration_id,
    ...cellWidths(component.styles),
    versionOf(styles),
    versionOf(cellStyles),
    versionOf(plugins),
    isRTL,
  ].join('-');

  const known = cellRenderers.get(key);
  if (known) return known;
  const renderer = CellRendererResolver({ component, plugins, styles, cellStyles, isRTL });
  cellRenderers.set(key, renderer);
  return renderer;
}

/** Returns all cell widths in the styles, because a cell builder may use any of them. */
const cellWidths = (styles: UIComponentRecord['styles'] = {}): unknown[] =>
  Object.keys(styles ?? {})
    .filter((key) => key.includes('cell_width'))
    .map((key) => styles?.[key]);

const versions = new WeakMap<object, number>();
let lastVersion = 0;

/** Numbers the versions of a store slice for the cache key. A change always replaces the whole slice. */
function versionOf(slice: StoreState['styles' | 'cellStyles' | 'plugins']): number {
  const known = versions.get(slice);
  if (known) return known;
  lastVersion += 1;
  versions.set(slice, lastVersion);
  return lastVersion;
}
