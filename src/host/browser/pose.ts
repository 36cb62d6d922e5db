/**
 * What the page's address asks this browser to pose as: `?platform=android&language=he&rtl=true`.
 * A phone in the browser's own language unless told otherwise.
 */
const address = new URLSearchParams(globalThis.location?.search);
const locale = new Intl.Locale(
  address.get('language') ?? globalThis.navigator?.language ?? 'en-US',
).maximize();

const RIGHT_TO_LEFT_SCRIPTS = ['Arab', 'Hebr', 'Thaa'];

export const pose = {
  platform: address.get('platform') ?? 'ios',
  language: locale.language,
  country: locale.region ?? 'US',
  isRTL: address.has('rtl')
    ? address.get('rtl') === 'true'
    : RIGHT_TO_LEFT_SCRIPTS.includes(locale.script ?? ''),
  /** The deep link that launched the app. */
  launchUrl: address.get('link'),
};
