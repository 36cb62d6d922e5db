import { escapeRegExp, sortBy } from 'es-toolkit';
import type { PipesEndpoints } from '../../core/types/configuration';

/** Braces as a parsed URL holds them. */
const PLACEHOLDER = /%7B%7B.*?%7D%7D|\{\{.*?\}\}/g;

/**
 * The key of the record that serves the URL with that method. Keys are full URLs, URLs with placeholders, or prefixes
 * that end in "/"; the closest one wins. Queries play no part.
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
      (!endpoint.method || endpoint.method.toLowerCase() === method.toLowerCase())
    );
  });
  return sortBy(serving, [
    ([key]) => Number(isPrefix(key)),
    ([key]) => Number(key.includes('{{')),
    ([key]) => -key.length,
  ])[0]?.[0];
}

const isPrefix = (key: string): boolean => key.endsWith('/');

function parse(url: string): { origin: string; pathname: string } | undefined {
  try {
    // a parsed URL has no origin of its own for schemes such as "pipesv2"
    const { protocol, host, pathname } = new URL(url);
    return { origin: `${protocol}//${host}`, pathname };
  } catch {
    return undefined;
  }
}

/** A placeholder stands for a part of one path segment. */
function pathPattern(pathname: string, isPrefixed: boolean): RegExp {
  const fixed = pathname.split(PLACEHOLDER).map(escapeRegExp);
  return new RegExp(`^${fixed.join('[^/]+')}${isPrefixed ? '' : '$'}`);
}
