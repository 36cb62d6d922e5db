/*
 * Wraps a provider so that the router can find it by name and call it before its code is there.
 */
import { whenAsked } from '../../core/late/whenAsked';
import type { PipesProvider, ProviderBridge, RequestParameters } from './types';

/** A provider whose code arrives with its first request. */
export function lateProvider(name: string, fetchProvider: () => Promise<PipesProvider>) {
  // The fetched handler gets the bridge anew with each request, because the bridge carries that
  // request's own `sendResponse` and `throwError`.
  const answer = whenAsked(async () => {
    const { handler } = await fetchProvider();
    return (bridge: ProviderBridge, parameters: RequestParameters) => handler(bridge)(parameters);
  });
  const handler: PipesProvider['handler'] = (bridge) => (parameters) => answer(bridge, parameters);
  return { name, handler };
}
