import { appStore } from '../core/store/appStore';
import { findEndpointForUrl } from './client/findEndpointForUrl';
import { isBuiltInKey } from './client/getContext';
import { vettoPipesClear } from './feedCache';

/**
 * Forgets the feeds that are asked for with values from the device's storage, such as a login's token. To be called
 * when these change: rows in view load their feeds again by themselves.
 */
export function dropFeedsWithStoredKeys(): void {
  const endpoints = appStore.get('pipesEndpoints');
  const carriesStoredKeys = (url: string) =>
    ['get', 'post'].some((method) => {
      const endpoint = findEndpointForUrl(url, endpoints, method);
      return endpoint && endpoints?.[endpoint]?.context_obj?.some(({ key }) => !isBuiltInKey(key));
    });

  for (const dataSourceUrl of Object.keys(appStore.get('vettoPipes')).filter(carriesStoredKeys)) {
    appStore.dispatch(vettoPipesClear({ dataSourceUrl }));
  }
}
