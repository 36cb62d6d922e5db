/** Most texts are plain ones, and an error for each of them takes its time. */
const LOOKS_LIKE_JSON = /^\s*(?:[[{"]|(?:true|false|null|-?(?:0|[1-9]\d*)(?:\.\d+)?(?:[eE][+-]?\d+)?)\s*$)/;

/** The value that JSON text stands for; anything else stays what it is. */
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
