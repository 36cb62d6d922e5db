import { PLATFORMS, type PlatformName } from '../device/platform.types';

/**
 * The address of the page can make the app run as on another device:
 * `?platform=android&language=pt-BR&rtl=true`. By default, it runs as on an iOS phone in the language of the
 * browser.
 */
const address = new URLSearchParams(globalThis.location?.search);
const locale = localeOf(address.get('language') ?? globalThis.navigator?.language);
// `maximize` is slow, so it runs only for a language without a region
const country = locale.region ?? locale.maximize().region ?? 'US';

/**
 * `rtl` changes only the locale, which gives the app its layout direction. The language of the texts stays.
 */
const LOCALE_OF_DIRECTION: Readonly<Record<string, string>> = { true: 'ar', false: 'en' };
const directed = LOCALE_OF_DIRECTION[address.get('rtl') ?? ''];

export const pose = {
  platform: platformOf(address.get('platform') ?? 'ios'),
  language: locale.language,
  country,
  locale: `${directed ?? locale.language}_${country}`,
  /** The deep link that launched the app. */
  launchUrl: address.get('link'),
};

/** Some browsers give a name that is no language, such as "C". */
function localeOf(name: string): Intl.Locale {
  try {
    return new Intl.Locale(name);
  } catch {
    return new Intl.Locale('en-US');
  }
}

/** Unknown platform names count as `web`. */
function platformOf(name: string): PlatformName {
  return Object.hasOwn(PLATFORMS, name) ? (name as PlatformName) : 'web';
}
