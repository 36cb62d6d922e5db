/** Reads the value at a path, such as "extensions.tags[0]" or a list of keys. Undefined if it is missing. */
export function getAt(value: unknown, path: string | readonly string[]): unknown {
  // a key may contain dots itself, so the path is tried as a single key first
  const keys = typeof path !== 'string' || has(value, path) ? [path].flat() : path.match(/[^.[\]'"]+/g);
  return keys?.length ? keys.reduce<unknown>(memberOf, value) : undefined;
}

const has = (value: unknown, key: string) => value != null && Object.hasOwn(value, key);

const memberOf = (value: unknown, key: string) =>
  key === '__proto__' ? undefined : (value as Record<string, unknown> | null | undefined)?.[key];
