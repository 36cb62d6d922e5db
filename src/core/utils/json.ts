/** Tested before parsing, because most texts are not JSON and an exception for each of them would be slow. */
const LOOKS_LIKE_JSON = /^\s*(?:[[{"]|(?:true|false|null|-?(?:0|[1-9]\d*)(?:\.\d+)?(?:[eE][+-]?\d+)?)\s*$)/;

/** Parses JSON text. Any other value is returned unchanged. */
export function parseJsonIfNeeded(value: unknown): unknown {
  if (typeof value !== 'string' || !LOOKS_LIKE_JSON.test(value)) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

export const stringifyIfNeeded = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value) ?? 'null');
