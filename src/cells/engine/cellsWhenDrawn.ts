import { lateModule, type Preloading } from '../../core/late/lateModule';
import { whenDrawn } from '../../core/late/whenDrawn';
import type { CellBuilder } from './types';

/** A cell builder whose code arrives when its first cell is drawn, unless it was preloaded. It may use no hooks. */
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
