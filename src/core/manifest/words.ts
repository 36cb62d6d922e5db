/** Names that `capitalize` leaves unchanged. */
const PLATFORM_NAMES = new Set(['iOS', 'Android', 'LG', 'tvOS', 'Samsung', 'Roku', 'Amazon']);

/**
 * Trimming comes first, so outer spaces leave no underscores. Each inner space counts: two in a
 * row give two underscores.
 */
export const toSnakeCase = (text: string): string => text.trim().toLowerCase().replace(/\s/g, '_');

/**
 * Lowercasing comes first, so existing capitals are lost: "Font Size" gives "fontSize", but
 * "fontSize" gives "fontsize".
 */
export const toCamelCase = (text: string): string =>
  toSnakeCase(text).replace(/_(.?)/g, (_, next: string) => next.toUpperCase());

export const capitalize = (text: string): string =>
  text
    .split(' ')
    .map((word) => (PLATFORM_NAMES.has(word) ? word : word.charAt(0).toUpperCase() + word.slice(1)))
    .join(' ');

export const toSentenceCase = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
