import type { Localizations } from '../core/types/configuration';

const LANGUAGES = ['en', 'zh', 'pt', 'es', 'ar', 'he'];

/** Returns the same texts, or the same address of texts, for each of the app's languages. */
export const inEveryLanguage = (texts: Readonly<Record<string, string>>): Localizations =>
  Object.fromEntries(LANGUAGES.map((language) => [language, texts]));
