const PREFIX = 'data:image/svg+xml,';

/** A drawing as an image address: for small pictures that the app brings along. */
export const svgUri = (markup: string): string => PREFIX + encodeURIComponent(markup);

/** The drawing that such an address holds. */
export const svgMarkup = (uri: string): string | undefined =>
  uri.startsWith(PREFIX) ? decodeURIComponent(uri.slice(PREFIX.length)) : undefined;
