/** Any number, or a text made of digits only. @public */
export const isLikeNumber = (value: unknown): boolean =>
  typeof value === 'number' || (typeof value === 'string' && /^[0-9]+$/.test(value));

/** Converts a number or a numeric text to a number. Returns undefined for any other value. */
export function toNumber(value: unknown): number | undefined {
  if (typeof value !== 'number' && (typeof value !== 'string' || value === '')) return undefined;
  const number = Number(value);
  return Number.isNaN(number) ? undefined : number;
}
