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

/** An element's setting. For an active element, the setting with the suffix `_focused` comes first. */
export const valueFromObject = (styles: Section, key: string, isActive = false): unknown =>
  (isActive && styles[`${key}_focused`]) || styles[key];

export const mapLabelKeyToStyle = (styles: Section, element: string, isActive = false): TextStyle => {
  const value = (suffix: string) => valueFromObject(styles, element + suffix, isActive);
  return withoutEmptyStyles({
    fontFamily: value(`_title_text_font_${FONT}`),
    fontSize: handleStyleType(value('_title_text_fontsize')),
    color: value('_title_color'),
  });
};

export const mapViewKeyToStyle = (styles: Section, element: string, isActive = false): ViewStyle => {
  const value = (suffix: string) => valueFromObject(styles, element + suffix, isActive);
  return withoutEmptyStyles({
    backgroundColor: value('_background_color'),
    borderRadius: handleStyleType(value('_radius')),
    borderWidth: getAsNumber(value('_border')),
    borderColor: value('_border_color'),
    marginBottom: handleStyleType(value('_bottom_margin')),
    // with a width of 0, nobody could press the button
    width: handleStyleType(value('_width')) || undefined,
  });
};

/** Converts a number written as text to a number. Other texts, such as "50%", stay as they are. */
const handleStyleType = (value: unknown): unknown => toNumber(value) ?? value;

function getAsNumber(value: unknown): number | undefined {
  const converted = handleStyleType(value);
  if (typeof converted === 'number') return converted;
  if (converted !== '') log_warning('Expected number but got something else', { val: value });
  return undefined;
}

/** Leaves out the styles without a value, so that the element keeps its default style. */
const withoutEmptyStyles = (style: object): object =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value !== '' && value != null));
