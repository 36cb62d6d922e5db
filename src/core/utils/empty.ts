/** Null, absent, not-a-number, the empty text, an empty list or record. Zero and false are values. */
export function isEmptyOrNil(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  if (typeof value === 'number') return Number.isNaN(value);
  return typeof value === 'object' && Object.keys(value).length === 0;
}
