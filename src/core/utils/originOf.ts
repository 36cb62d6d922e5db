/** The origin of an address, or undefined if the address has no server, such as "data:…". */
export function originOf(url: string | undefined): string | undefined {
  try {
    const { origin } = new URL(url ?? '');
    return origin === 'null' ? undefined : origin;
  } catch {
    return undefined;
  }
}

/**
 * The origins that belong to the server of an address, with the address's own origin first. Many servers
 * redirect to https, or to their name with or without "www.". A redirect from https to http is not trusted:
 * anybody on the network can change a page that is sent over http.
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
