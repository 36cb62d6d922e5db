import { encode as encodeBase64 } from 'js-base64';
import type { PipesEndpoints } from '../../core/types/configuration';
import { HTTP_METHODS } from './constants';
import type { ContextValues } from './getContext';

/** The query parameters and headers of a request. `data` is the body of a post request. */
export interface PipesRequestParams {
  readonly params?: ContextValues;
  readonly headers?: ContextValues;
  readonly data?: ContextValues;
}

export const prepareRequestParams = (
  method: string,
  params: ContextValues,
  headers: ContextValues,
  body: ContextValues,
): PipesRequestParams =>
  method === HTTP_METHODS.POST ? { params, headers, data: body } : { params, headers };

export const safeMerge = (first: object | undefined, second: object | undefined): ContextValues => ({
  ...first,
  ...second,
});

/** The text of the `ctx` parameter: the context values as JSON, encoded in Base64. */
export const encodeParams = (values: ContextValues | undefined): string | undefined =>
  values && encodeBase64(JSON.stringify(values));

export function withContentType(
  endpointKey: string | undefined,
  endpoints: PipesEndpoints | null,
  headers: ContextValues,
): ContextValues {
  const type = endpointKey ? endpoints?.[endpointKey]?.mime_type : undefined;
  return type ? { ...headers, 'content-type': type } : headers;
}

/** Removes query parameters from a URL. The rest of the URL stays unchanged. */
export function dropUrlParams(keys: readonly string[], url: string): string {
  const [, address = '', query, fragment = ''] = /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(url) ?? [];
  if (!query) return url;
  const kept = query
    .slice(1)
    .split('&')
    .filter((pair) => !keys.includes(pair.split('=')[0] as string));
  return address + (kept.length > 0 ? `?${kept.join('&')}` : '') + fragment;
}
