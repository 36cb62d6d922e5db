/*
 * Pins down how published values become settings: which source wins when names clash, and which
 * values give way to the default.
 */
import { expect, test } from 'vitest';
import { readConfiguration } from './configuration';

test('a general setting replaces a style with the same name', () => {
  const { display_mode, tab_bar_gutter } = readConfiguration({
    styles: { display_mode: 'fixed', tab_bar_gutter: '8' },
    general: { display_mode: 'dynamic' },
  });
  expect({ display_mode, tab_bar_gutter }).toEqual({ display_mode: 'dynamic', tab_bar_gutter: 8 });
});

// `false` and 0 are real values and must survive, while the text 'false' is a non-empty string and
// therefore reads as true.
test.each([
  ['sticky_tab_bar', '', true],
  ['sticky_tab_bar', false, false],
  ['sticky_tab_bar', 'false', true],
  ['tab_bar_elevation', null, 4],
  ['tab_bar_elevation', 0, 0],
  ['tab_bar_elevation', 'high', 4],
  ['components_container_padding_top', null, undefined],
  ['components_container_padding_top', ' 12 ', 12],
] as const)('the setting %s, published as %j, is read as %j', (key, published, setting) => {
  expect(readConfiguration({ general: { [key]: published } })[key]).toBe(setting);
});
