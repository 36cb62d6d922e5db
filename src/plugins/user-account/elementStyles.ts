import type { TextStyle, ViewStyle } from 'react-native';
import type { Section } from '../../core/types/configuration';
import { toNumber } from '../../core/utils/numbers';
import { platformSelect } from '../../core/utils/platform';
import { log_warning } from './accountLogger';

const FONT = platformSelect({
  ios: 'ios',
  android: 'android',
  tvos: 'tvos',
  android_tv: 'android_tv',
  samsung_tv: 'samsung_tv',
  lg_tv: 'lg_tv',
  default: 'web',
});

/** An element's value. Its focused variant serves while the element is active, where it is set. */
export const valueFromObject = (styles: Section, key: string, isActive = false): unknown =>
  (isActive && styles[`${key}_focused`]) || styles[key];

export const mapLabelKeyToStyle = (styles: Section, element: string, isActive = false): TextStyle => {
  const value = (suffix: string) => valueFromObject(styles, element + suffix, isActive);
  return given({
    fontFamily: value(`_title_text_font_${FONT}`),
    fontSize: handleStyleType(value('_title_text_fontsize')),
    color: value('_title_color'),
  });
};

export const mapViewKeyToStyle = (styles: Section, element: string, isActive = false): ViewStyle => {
  const value = (suffix: string) => valueFromObject(styles, element + suffix, isActive);
  return given({
    backgroundColor: value('_background_color'),
    borderRadius: handleStyleType(value('_radius')),
    borderWidth: getAsNumber(value('_border')),
    borderColor: value('_border_color'),
    marginBottom: handleStyleType(value('_bottom_margin')),
    width: handleStyleType(value('_width')),
  });
};

/** A text that reads as a number is one; any other, such as "50%", stays. */
const handleStyleType = (value: unknown): unknown => toNumber(value) ?? value;

function getAsNumber(value: unknown): number | undefined {
  const converted = handleStyleType(value);
  if (typeof converted === 'number') return converted;
  if (converted !== '') log_warning('Expected number but got something else', { val: value });
  return undefined;
}

/** What isn't set leaves the element's own look. */
const given = (style: object): object =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value !== '' && value != null));
