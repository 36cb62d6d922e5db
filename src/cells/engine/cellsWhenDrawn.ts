import { lateModule, type Preloading } from '../../core/late/lateModule';
import { whenDrawn } from '../../core/late/whenDrawn';
import type { PipesEntry } from '../../core/types/feed';
import type { CellBuilder, CellRenderer } from './types';

/**
 * A cell builder whose code is loaded when its first cell is rendered, unless it was preloaded. The builder
 * must not use hooks, because code that is loaded late runs outside a render.
 */
export function cellsWhenDrawn(fetchBuilder: () => Promise<CellBuilder>): CellBuilder & Preloading {
  const { current, load, preload } = lateModule(fetchBuilder);
  const build: CellBuilder = (cell) => {
    let built: CellRenderer | undefined;
    /** The builder's own cell, or undefined until the builder's code has arrived. */
    const arrived = () => {
      built ??= current()?.(cell);
      return built;
    };
    return (
      arrived() ??
      Object.assign(
        whenDrawn(async () => (await load())(cell)),
        { hasFocusableInside: (entry: PipesEntry) => arrived()?.hasFocusableInside(entry) ?? false },
      )
    );
  };
  return Object.assign(build, { preload });
}
