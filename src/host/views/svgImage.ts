const PREFIX = 'data:image/svg+xml,';

/** Turns SVG elements into an image address, for small pictures in the code. `viewBox` sets the size. */
export const svgImage = (viewBox: string, drawing: string): string => {
  const [, , width, height] = viewBox.split(' ');
  const size = `viewBox="${viewBox}" width="${width}" height="${height}"`;
  return PREFIX + encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${drawing}</svg>`);
};

/** Returns the SVG markup from an address that `svgImage` has made, and undefined for other addresses. */
export const svgMarkup = (uri: string): string | undefined =>
  uri.startsWith(PREFIX) ? decodeURIComponent(uri.slice(PREFIX.length)) : undefined;
