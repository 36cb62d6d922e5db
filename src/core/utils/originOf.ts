/** The server that an address names. Addresses such as "data:…" name none: theirs are never the same. */
export function originOf(url: string | undefined): string | undefined {
  try {
    const { origin } = new URL(url ?? '');
    return origin === 'null' ? undefined : origin;
  } catch {
    return undefined;
  }
}
