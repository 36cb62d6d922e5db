import { host } from '../../host/host';
import { getHostConstants } from '../bridge/lumenoManager';
import { appStore } from '../store/appStore';
import { useStoreState } from '../store/bindings';
import type { Localizations } from '../types/configuration';
import { isWeb } from './platform';

const RTL_LANGUAGES = new Set([
  'ar',
  'arc',
  'dv',
  'fa',
  'ha',
  'he',
  'iw',
  'khw',
  'ks',
  'ku',
  'ps',
  'ur',
  'yi',
]);

const NO_TEXTS: Readonly<Record<string, string>> = {};

/**
 * Whether the layout runs from right to left. The device's language decides or, if the app lacks that
 * language, the app's first language.
 */
export const useIsRTL = (): boolean =>
  getIsRTLFromLocalizations(useStoreState(({ localizations }) => localizations));

export function getIsRTLFromLocalizations(localizations: Localizations | null | undefined): boolean {
  const languages = Object.keys(localizations ?? {});
  const language = getDeviceLocales().find((code) => languages.includes(code)) ?? languages[0];
  return language !== undefined && RTL_LANGUAGES.has(language);
}

/** The device's language code. The configuration has "he" for Hebrew, but some devices still use "iw". */
function getDeviceLocales(): readonly string[] {
  const [language] = host.locale.identifier.split('_');
  return language ? [language.replace('iw', 'he')] : [];
}

/** @public */
export const applyRTLStylesIfNeeded = <Style extends object>(style: Style, isRTL: boolean) =>
  isRTL ? { ...style, flexDirection: 'row-reverse' as const } : style;

/** The texts in the user's language, or else in the first language that has texts. */
export function useLocalizedStrings({
  localizations,
}: {
  localizations: Localizations | undefined;
}): Readonly<Record<string, string>> {
  const languageCode = useStoreState(({ appData }) => appData.languageCode);
  const texts = localizations ?? {};
  return (
    texts[languageCode ?? ''] ||
    Object.values(texts).find((value) => typeof value === 'object' && value !== null) ||
    NO_TEXTS
  );
}

/** Like `useLocalizedStrings`, for code outside components. */
export function getLocalizations({
  localizations,
}: {
  localizations: Localizations | undefined;
}): Readonly<Record<string, string>> | undefined {
  const texts = localizations ?? {};
  return texts[getLanguageCode() ?? ''] || Object.values(texts)[0];
}

export function getLanguageCode(): string | null {
  const code = isWeb() ? getHostConstants().languageCode : appStore.get('appData').languageCode;
  return (code as string | undefined) || null;
}

/** @public */
export const getCountryCode = (): string | undefined => appStore.get('appData').countryLocale?.toLowerCase();
