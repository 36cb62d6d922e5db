import ISO6391 from 'iso-639-1';

interface Language {
  readonly name: string;
  readonly nativeName: string;
}

const PUBLISHED = Object.fromEntries(
  ISO6391.getLanguages(ISO6391.getAllCodes()).map(({ code, name, nativeName }) => [
    code,
    { name, nativeName },
  ]),
);

/** Names that differ from the package's list, and the code "bh", which is missing there. */
const OWN_NAMES: Readonly<Record<string, Language>> = {
  ar: { name: 'Arabic', nativeName: 'اللغة العربية' },
  bh: { name: 'Bihari', nativeName: 'भोजपुरी' },
  ms: { name: 'Malay', nativeName: 'Bahasa Malaysia' },
};

/** Two-letter code -> names, sorted by code. */
const LANGUAGES: Readonly<Record<string, Language>> = Object.fromEntries(
  Object.entries({ ...PUBLISHED, ...OWN_NAMES }).sort(([left], [right]) => (left < right ? -1 : 1)),
);

/** @public */
export const getAllCodes = (): string[] => Object.keys(LANGUAGES);
/** @public */
export const getAllNames = (): string[] => Object.values(LANGUAGES).map(({ name }) => name);
/** @public */
export const getAllNativeNames = (): string[] => Object.values(LANGUAGES).map(({ nativeName }) => nativeName);

/** @public */
export const validate = (code: string): boolean => Object.hasOwn(LANGUAGES, code);

/** Returns the two-letter code of a locale ("pt" for "pt-BR" and "PT_br"), or null without one. @public */
export function convertToIso(locale: unknown): string | null {
  if (typeof locale !== 'string') return null;
  const code = locale.split(/[-._]/, 1)[0]?.toLowerCase() ?? '';
  return validate(code) ? code : null;
}

/** @public */
export const getName = (locale: string): string => LANGUAGES[convertToIso(locale) ?? '']?.name ?? locale;

/** @public */
export const getNativeName = (locale: string): string =>
  LANGUAGES[convertToIso(locale) ?? '']?.nativeName ?? locale;

/** @public */
export function getCode(languageName: string): string {
  const wanted = languageName.toLowerCase();
  const found = Object.entries(LANGUAGES).find(([, names]) =>
    [names.name, names.nativeName].some((name) => name.toLowerCase() === wanted),
  );
  return found?.[0] ?? '';
}
