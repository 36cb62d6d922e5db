const UUID_BYTES = 16;

/**
 * Returns random bytes for a UUID. Native JavaScript engines lack `crypto`. `Math.random` is enough there,
 * because the identifiers must be unique, but not secret.
 */
export function randomBytes(): Uint8Array {
  const bytes = new Uint8Array(UUID_BYTES);
  if (globalThis.crypto?.getRandomValues) return globalThis.crypto.getRandomValues(bytes);
  return bytes.map(() => Math.floor(Math.random() * 256));
}
