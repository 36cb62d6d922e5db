const UUID_BYTES = 16;

/**
 * Bytes for a UUID. Native engines carry no `crypto`; identifiers made there need to be unlikely to meet, not secret.
 */
export function randomBytes(): Uint8Array {
  const bytes = new Uint8Array(UUID_BYTES);
  if (globalThis.crypto?.getRandomValues) return globalThis.crypto.getRandomValues(bytes);
  return bytes.map(() => Math.floor(Math.random() * 256));
}
