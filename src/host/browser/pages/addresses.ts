/** Other links, such as `mailto:`, do not open in the frame. */
export const isPage = (url: string): boolean => /^(https?|about):/i.test(url);

export const isOwn = (url: string): boolean => new URL(url).origin === globalThis.location.origin;

/** Returns false for `about:` pages too, because they have the app's origin. */
export const isForeign = (url: string): boolean => /^https?:/i.test(url) && !isOwn(url);

/**
 * Whether the server is in reach. Asks twice, because over a bad network a single request often fails. The
 * requests have as few effects on a login as possible.
 */
export async function responds(url: string): Promise<boolean> {
  // the app may not read responses of other servers, but it notices that they arrive
  const access = isOwn(url) ? ({ redirect: 'manual' } as const) : ({ mode: 'no-cors' } as const);
  const ask = () => fetch(url, { method: 'HEAD', credentials: 'omit', ...access });
  try {
    await ask().catch(ask);
    return true;
  } catch {
    return false;
  }
}
