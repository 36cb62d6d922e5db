import type { Section } from '../types/configuration';
import { getPlatform } from './platform';

const LETTERS = ['_font_size', '_font_family', '_letter_spacing', '_line_height'];

/** The platforms' names within keys. */
const NAMES = {
  ios: 'ios',
  tvos: 'tvos',
  android: 'android',
  android_tv: 'android',
  samsung_tv: 'samsung',
  web: 'samsung',
  lg_tv: 'lg',
} as const;

/** Letters have a key for each platform: title_font_size is title_tvos_font_size there. */
export function getKeyPerPlatform(key: string, platform: string): string {
  if (key.includes(platform)) return key;
  let stem = key;
  let letters = '';
  for (const suffix of LETTERS) {
    if (!stem.includes(suffix)) continue;
    letters = suffix;
    stem = stem.replace(suffix, '');
  }
  return letters ? `${stem}_${platform}${letters}` : key;
}

/** The setting of the running platform, else the one for all. */
export const platformValue = (settings: Section, key: string): unknown =>
  settings[getKeyPerPlatform(key, NAMES[getPlatform()])] || settings[key];
