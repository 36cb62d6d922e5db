import { preloadWithRest } from '../plugins/preload';
import { lateModule, type Preloading } from './lateModule';

/** An asynchronous function whose code arrives when it is first called. Without a network that call fails. */
export function whenAsked<Given extends readonly unknown[], Answer>(
  fetchFunction: () => Promise<(...given: Given) => Answer | Promise<Answer>>,
): ((...given: Given) => Promise<Answer>) & Preloading {
  const { load, preload } = lateModule(fetchFunction);
  preloadWithRest(preload);
  return Object.assign(async (...given: Given) => (await load())(...given), { preload });
}
