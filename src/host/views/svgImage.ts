const PREFIX = 'data:image/svg+xml,';

/** A drawing as an image address: for small pictures that the app brings along. Its size is that of the view box. */
export const svgImage = (viewBox: string, drawing: string): string => {
  const [, , width, height] = viewBox.split(' ');
  const size = `viewBox="${viewBox}" width="${width}" height="${height}"`;
  return PREFIX + encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${drawing}</svg>`);
};

/** The drawing that such an address holds. */
export const svgMarkup = (uri: string): string | undefined =>
  uri.startsWith(PREFIX) ? decodeURIComponent(uri.slice(PREFIX.length)) : undefined;
