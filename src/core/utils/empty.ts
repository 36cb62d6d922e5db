/** True for null, undefined, NaN, the empty text, and an empty list or object, but not for zero or false. */
export function isEmptyOrNil(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  if (typeof value === 'number') return Number.isNaN(value);
  return typeof value === 'object' && Object.keys(value).length === 0;
}
