import { preloadWithRest } from '../plugins/preload';
import { lateModule, type Preloading } from './lateModule';

/** An asynchronous function whose code is fetched at the first call. Without a network that call fails. */
export function whenAsked<Given extends readonly unknown[], Answer>(
  fetchFunction: () => Promise<(...given: Given) => Answer | Promise<Answer>>,
): ((...given: Given) => Promise<Answer>) & Preloading {
  const { load, preload } = lateModule(fetchFunction);
  preloadWithRest(preload);
  return Object.assign(async (...given: Given) => (await load())(...given), { preload });
}
