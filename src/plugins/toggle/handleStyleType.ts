/** Converts a number written as text, such as the font size "12", to a number. */
export function handleStyleType(value: unknown): unknown {
  return typeof value === 'string' && value !== '' && !Number.isNaN(Number(value)) ? Number(value) : value;
}
