/** The server that an address names. Addresses such as "data:…" name none: theirs are never the same. */
export function originOf(url: string | undefined): string | undefined {
  try {
    const { origin } = new URL(url ?? '');
    return origin === 'null' ? undefined : origin;
  } catch {
    return undefined;
  }
}

/**
 * Where the server's own pages may be found. The address's origin comes first. Many servers send their visitors on to
 * https, or to their name with or without "www."; a page that has left https for http may be anybody's.
 */
export function originsOf(url: string | undefined): readonly string[] {
  const origin = originOf(url);
  if (!origin) return [];
  const secure = origin.replace(/^http:/, 'https:');
  return [...new Set([origin, secure])].flatMap((each) => [
    each,
    each.includes('//www.') ? each.replace('//www.', '//') : each.replace('//', '//www.'),
  ]);
}
