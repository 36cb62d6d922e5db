import { PLATFORMS, type PlatformName } from '../device/platform.types';

/**
 * What the page's address asks this browser to pose as: `?platform=android&language=pt-BR&rtl=true`.
 * A phone in the browser's own language unless told otherwise.
 */
const address = new URLSearchParams(globalThis.location?.search);
const locale = new Intl.Locale(address.get('language') ?? globalThis.navigator?.language ?? 'en-US');
// to look the likely region up takes longer than the rest of this module and the next few
const country = locale.region ?? locale.maximize().region ?? 'US';

/** The app takes its direction from the device's locale and its texts from the language: they can be told apart. */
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

/** Whatever else calls itself a platform gets what any page gets. */
function platformOf(name: string): PlatformName {
  return Object.hasOwn(PLATFORMS, name) ? (name as PlatformName) : 'web';
}
