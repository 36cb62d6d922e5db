/*
 * Checks how plugin configurations become themes: the parsing of numbers, the choice between phone
 * and tablet values, and which modules count as themes. The cases call the collecting function
 * directly, so nothing is rendered.
 */
import { expect, test } from 'vitest';
import { exportPlugin } from '../plugins/registry';
import baseTheme from './base';
import { collectThemes } from './ThemeManager';

const themeOf = (configuration: object, onTablet = false) =>
  collectThemes([{ ...baseTheme, configuration }], onTablet)['base-theme'];

// Empty and non-numeric texts give the same default, 24, as a missing value.
test.each([
  [{ screen_padding_top: '30' }, 30],
  [{ screen_padding_top: '' }, 24],
  [{ screen_padding_top: 'wide' }, 24],
  [{}, 24],
])('the configuration %j gives the top padding %i', (configuration, padding) => {
  expect(themeOf(configuration)).toMatchObject({ screen_padding_top: padding });
});

test("a tablet with its own theme values uses none of the phone's paddings", () => {
  const configuration = { tablet_theme: 'true', tablet_screen_padding_top: 10 };
  const tablet = themeOf(configuration, true);

  expect(tablet).toMatchObject({ screen_padding_top: 10, component_margin_bottom: 20 });
  expect(tablet).not.toHaveProperty('screen_padding_bottom');
  // This key has "tablet_" in its middle, and only keys that start with it are treated as tablet
  // values.
  expect(tablet).toHaveProperty('modal_bottom_sheet_tablet_max_width', 650);
  expect(themeOf(configuration)).toEqual(themeOf({}));
  // The text "on" doesn't switch the tablet values on, so even a tablet gets the phone's theme.
  expect(themeOf({ ...configuration, tablet_theme: 'on' }, true)).toEqual(themeOf({}));
  expect(Object.keys(tablet ?? {}).filter((key) => key.startsWith('tablet_'))).toEqual([]);
});

test('the later of two themes with the same id is used, and a module is a theme only if isTheme is true', () => {
  const theme = (isTheme: unknown, value: number) =>
    exportPlugin('theme', { isTheme, id: 'base-theme', getProps: () => ({ value }) }, 'general', 'theme');
  // The third theme is skipped because its `isTheme` is a text, which leaves the second as the
  // last valid one.
  const plugins = [theme(true, 1), theme(true, 2), theme('true', 3)];
  expect(collectThemes(plugins, false)).toEqual({ 'base-theme': { value: 2 } });
});
