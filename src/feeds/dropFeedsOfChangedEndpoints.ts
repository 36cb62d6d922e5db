import { isEqual } from 'es-toolkit';
import { appStore } from '../core/store/appStore';
import type { PipesEndpoints } from '../core/types/configuration';
import { findEndpointForUrl } from './client/findEndpointForUrl';
import { vettoPipesClear } from './feedCache';

/**
 * Clears the feeds that were requested in another way than the current endpoints ask for, or refused by the
 * old endpoints. Call this function when the endpoints were replaced. Visible rows then load their feeds again.
 */
export function dropFeedsOfChangedEndpoints(oldEndpoints: PipesEndpoints | null): void {
  const { appData, pipesEndpoints, vettoPipes } = appStore.getState();
  // only requests of layouts of version "v2" depend on the endpoints
  if (appData.layoutVersion !== 'v2') return;

  for (const dataSourceUrl of Object.keys(vettoPipes)) {
    const [before, now] = [oldEndpoints, pipesEndpoints].map((endpoints) =>
      requestFor(dataSourceUrl, endpoints),
    );
    if (!isEqual(before, now)) appStore.dispatch(vettoPipesClear({ dataSourceUrl }));
  }
}

/** What the URL's endpoint adds to a request. Undefined if the URL has no endpoint, so that it is refused. */
function requestFor(url: string, endpoints: PipesEndpoints | null) {
  const key = findEndpointForUrl(url, endpoints, 'get') ?? findEndpointForUrl(url, endpoints, 'post');
  const endpoint = key ? endpoints?.[key] : undefined;
  return endpoint && { type: endpoint.mime_type, context: endpoint.context_obj ?? [] };
}
