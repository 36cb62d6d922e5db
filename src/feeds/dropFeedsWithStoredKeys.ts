import { appStore } from '../core/store/appStore';
import { findEndpointForUrl } from './client/findEndpointForUrl';
import { isBuiltInKey } from './client/getContext';
import { vettoPipesClear } from './feedCache';

/**
 * Clears the feeds that were requested with values from the device's storage, such as a login token. Call
 * this function when such values change. Visible rows then load their feeds again.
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
