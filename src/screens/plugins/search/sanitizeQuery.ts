/** All but plain letters, digits and signs, the accented letters of western Europe, and Hebrew with its marks. */
const UNKNOWN_CHARACTERS =
  /[^\u0020-\u007e\u00c0-\u00d6\u00d8-\u00dc\u00e0-\u00fc\u0590-\u05ff\u200e\u200f]/g;

/** An Apple TV's keyboard adds characters that no search understands. */
export const sanitizeQuery = (value: unknown): string => String(value).replace(UNKNOWN_CHARACTERS, '');
