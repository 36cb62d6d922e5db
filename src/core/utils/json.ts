/** The value that JSON text stands for; anything else stays what it is. */
export function parseJsonIfNeeded(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

export const stringifyIfNeeded = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value) ?? 'null');
