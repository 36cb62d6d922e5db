export const HEADERS = { Accept: 'application/vnd+tessaline.pipes+json' };
/** In milliseconds. */
export const NETWORK_TIMEOUT = 10_000;
/** Marks a placeholder: a URL that holds it is dynamic. */
export const HANDLEBAR_SEPERATOR = '{{';
export const HTTP_METHODS = { GET: 'get', POST: 'post' } as const;
