import { platformSelect } from '../../../../core/utils/platform';
import type { PlayerConfiguration } from '../../../core/types';

/** Reads one setting of the player's configuration, by preference the running platform's own. */
export type ReadValue = (key: string) => unknown;

const FONT_SUFFIXES = ['_font_size', '_font_family', '_letter_spacing', '_line_height'];

const INFIX = platformSelect({
  ios: 'ios',
  tvos: 'tvos',
  android: 'android',
  android_tv: 'android',
  samsung_tv: 'samsung',
  lg_tv: 'lg',
  default: 'samsung',
});

export const createReader =
  (configuration: PlayerConfiguration): ReadValue =>
  (key) =>
    getValue(getPlatformKey(key), configuration) || getValue(key, configuration);

export const getValue = (key: string, record: PlayerConfiguration): unknown => record[key] ?? null;

const getPlatformKey = (key: string): string => getKeyPerPlatform(key, INFIX);

/** The font key "menu_item_font_size" is "menu_item_lg_font_size" on LG; other keys serve all platforms. */
export function getKeyPerPlatform(key: string, infix: string): string {
  const suffix = FONT_SUFFIXES.find((ending) => key.includes(ending));
  if (!suffix || key.includes(infix)) return key;
  return `${key.replace(suffix, '')}_${infix}${suffix}`;
}
