import { isEqual } from 'es-toolkit';
import { appStore } from '../core/store/appStore';
import type { PipesEndpoints } from '../core/types/configuration';
import { findEndpointForUrl } from './client/findEndpointForUrl';
import { vettoPipesClear, vettoPipesOutdate } from './feedCache';

/**
 * Lets visible rows load their feeds again if the current endpoints ask for another request than the old
 * endpoints, or if the feeds have failed. Meanwhile the rows keep their entries. Call this function when the
 * endpoints were replaced.
 */
export function refreshFeedsOfChangedEndpoints(oldEndpoints: PipesEndpoints | null): void {
  const { appData, pipesEndpoints, vettoPipes } = appStore.getState();
  // only requests of layouts of version "v2" depend on the endpoints
  if (appData.layoutVersion !== 'v2') return;

  // a row may have requested its feed with either method
  const hasNewRequest = (url: string) =>
    ['get', 'post'].some((method) => {
      const [before, now] = [oldEndpoints, pipesEndpoints].map((endpoints) =>
        requestFor(url, endpoints, method),
      );
      return before && now && !isEqual(before, now);
    });

  for (const [dataSourceUrl, { data, error }] of Object.entries(vettoPipes)) {
    if (!error && !hasNewRequest(dataSourceUrl)) continue;
    const isFirstLoad = !data && !error;
    appStore.dispatch(isFirstLoad ? vettoPipesClear({ dataSourceUrl }) : vettoPipesOutdate(dataSourceUrl));
  }
}

/** What the URL's endpoint adds to a request. Undefined if the request would be refused. */
function requestFor(url: string, endpoints: PipesEndpoints | null, method: string) {
  const key = findEndpointForUrl(url, endpoints, method);
  const endpoint = key ? endpoints?.[key] : undefined;
  return endpoint && { type: endpoint.mime_type, context: endpoint.context_obj ?? [] };
}
