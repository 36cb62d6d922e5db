export const HEADERS = { Accept: 'application/vnd+tessaline.pipes+json' };
/** In milliseconds. */
export const NETWORK_TIMEOUT = 10_000;
/** The beginning of a placeholder in a URL. */
export const HANDLEBAR_SEPERATOR = '{{';
export const HTTP_METHODS = { GET: 'get', POST: 'post' } as const;
