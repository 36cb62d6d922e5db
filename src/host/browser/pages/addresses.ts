/** Whether the frame can open an address. Other links, such as `mailto:`, are left to the app. */
export function isPage(url: string): boolean {
  try {
    return ['http:', 'https:', 'about:'].includes(new URL(url).protocol);
  } catch {
    return false;
  }
}

export const isOwn = (url: string): boolean => new URL(url).origin === globalThis.location.origin;

/** Returns false for `about:` pages too, because they have the app's origin. */
export const isForeign = (url: string): boolean => /^https?:/i.test(url) && !isOwn(url);

export const withoutHash = (url: string): string => url.replace(/#.*/, '');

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
