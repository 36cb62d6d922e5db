import { getHostConstants } from '../bridge/lumenoManager';
import type { Localizations } from '../types/configuration';

/** The host's locale, for players. It is read only once, because it does not change while the app runs. */
const { languageLocale, countryLocale } = getHostConstants() as {
  readonly languageLocale?: string;
  readonly countryLocale?: string;
};

/** @public */
export const getLanguageCode = (): string | null => languageLocale?.toLowerCase() || null;

/** @public */
export const getCountryCode = (): string | undefined => countryLocale?.toLowerCase();

/** @public */
export const getLocale = (): string => `${languageLocale}-${countryLocale}`.toLowerCase();

/** @public */
export function getLocalizations({
  localizations = {},
}: {
  localizations?: Localizations;
}): Readonly<Record<string, string>> | undefined {
  const code = getLanguageCode();
  return code !== null && code in localizations ? localizations[code] : Object.values(localizations)[0];
}
