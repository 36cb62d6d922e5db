import type { Section } from '../types/configuration';
import { getPlatform } from './platform';

const FONT_SUFFIXES = ['_font_size', '_font_family', '_letter_spacing', '_line_height'];

/** The name of each platform in configuration keys. Browsers use Samsung's settings. */
const PLATFORM_NAMES_IN_KEYS = {
  ios: 'ios',
  tvos: 'tvos',
  android: 'android',
  android_tv: 'android',
  samsung_tv: 'samsung',
  web: 'samsung',
  lg_tv: 'lg',
} as const;

/** Font settings have a key for each platform: on tvOS, `title_font_size` becomes `title_tvos_font_size`. */
export function getKeyPerPlatform(key: string, platform: string): string {
  if (key.includes(platform)) return key;
  let stem = key;
  let fontSuffix = '';
  for (const suffix of FONT_SUFFIXES) {
    if (!stem.includes(suffix)) continue;
    fontSuffix = suffix;
    stem = stem.replace(suffix, '');
  }
  return fontSuffix ? `${stem}_${platform}${fontSuffix}` : key;
}

/** The setting for the running platform, or else the setting for all platforms. */
export const platformValue = (settings: Section, key: string): unknown =>
  settings[getKeyPerPlatform(key, PLATFORM_NAMES_IN_KEYS[getPlatform()])] || settings[key];
