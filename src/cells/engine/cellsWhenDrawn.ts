import { lateModule, type Preloading } from '../../core/late/lateModule';
import { whenDrawn } from '../../core/late/whenDrawn';
import type { CellBuilder } from './types';

/**
 * A cell builder whose code is loaded when its first cell is rendered, unless it was preloaded. The builder
 * must not use hooks, because code that is loaded late runs outside a render.
 */
export function cellsWhenDrawn(fetchBuilder: () => Promise<CellBuilder>): CellBuilder & Preloading {
  const { current, load, preload } = lateModule(fetchBuilder);
  const build: CellBuilder = (cell) =>
    current()?.(cell) ??
    Object.assign(
      whenDrawn(async () => (await load())(cell)),
      { hasFocusableInside: () => false },
    );
  return Object.assign(build, { preload });
}
