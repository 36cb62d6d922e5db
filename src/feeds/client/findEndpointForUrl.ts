import { escapeRegExp, sortBy } from 'es-toolkit';
import type { PipesEndpoints } from '../../core/types/configuration';

/** A placeholder such as `{{id}}`. In a parsed URL its braces are encoded. */
const PLACEHOLDER = /%7B%7B.*?%7D%7D|\{\{.*?\}\}/g;

interface Address {
  readonly origin: string;
  readonly pathname: string;
  readonly searchParams: URLSearchParams;
}

/**
 * Finds the key of the endpoint for a URL and a request method. A key is a full URL, a URL with placeholders,
 * or a prefix that ends in "/". The most exact key wins. The URL must have all query parameters of the key,
 * and may have more.
 */
export function findEndpointForUrl(
  url: string,
  endpoints: PipesEndpoints | null | undefined,
  method: string,
): string | undefined {
  const request = parse(url);
  if (!request) return undefined;

  const serving = Object.entries(endpoints ?? {}).filter(([key, endpoint]) => {
    const served = parse(key);
    return (
      served?.origin === request.origin &&
      pathPattern(served.pathname, isPrefix(key)).test(request.pathname) &&
      holdsParameters(request.searchParams, served.searchParams) &&
      (!endpoint.method || endpoint.method.toLowerCase() === method.toLowerCase())
    );
  });
  return sortBy(serving, [
    ([key]) => Number(key !== url),
    ([key]) => Number(isPrefix(key)),
    ([key]) => Number(pathOf(key).includes('{{')),
    ([key]) => -[...(parse(key)?.searchParams ?? [])].length,
    ([key]) => Number(key.includes('{{')),
    ([key]) => -key.length,
  ])[0]?.[0];
}

const pathOf = (key: string): string => key.split('?')[0] as string;

const isPrefix = (key: string): boolean => key.endsWith('/') && !key.includes('?');

function parse(url: string): Address | undefined {
  try {
    // `URL.origin` is the text "null" for schemes such as "pipesv2", so the origin is built here
    const { protocol, host, pathname, searchParams } = new URL(url);
    return { origin: `${protocol}//${host}`, pathname, searchParams };
  } catch {
    return undefined;
  }
}

/** A placeholder matches any text without a "/". */
const pathPattern = (pathname: string, isPrefixed: boolean): RegExp =>
  new RegExp(`^${withPlaceholders(pathname, '[^/]+')}${isPrefixed ? '' : '$'}`);

const holdsParameters = (given: URLSearchParams, wanted: URLSearchParams): boolean =>
  [...wanted].every(([name, value]) => {
    const pattern = new RegExp(`^${withPlaceholders(value, '.*')}$`, 's');
    return given.getAll(name).some((candidate) => pattern.test(candidate));
  });

const withPlaceholders = (text: string, pattern: string): string =>
  text.split(PLACEHOLDER).map(escapeRegExp).join(pattern);
