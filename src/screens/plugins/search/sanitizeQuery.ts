/** Matches everything except ASCII characters, western European accented letters, and Hebrew. */
const UNKNOWN_CHARACTERS =
  /[^\u0020-\u007e\u00c0-\u00d6\u00d8-\u00dc\u00e0-\u00fc\u0590-\u05ff\u200e\u200f]/g;

/** Removes characters that an Apple TV's keyboard adds and that no search understands. */
export const sanitizeQuery = (value: unknown): string => String(value).replace(UNKNOWN_CHARACTERS, '');
