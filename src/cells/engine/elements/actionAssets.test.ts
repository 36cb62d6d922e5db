/*
 * Checks how one icon is picked from an action's asset, first by flavour name and then by device
 * and cell state.
 */
import { expect, test } from 'vitest';
import { extractAsset, iconOfFlavour } from './actionAssets';

// Flavours count from one, so "flavour_0" reads position -1 and finds nothing, while "large" holds
// no number and falls back to the first icon.
test.each([
  ['one.png', 'flavour_2', 'one.png'],
  [['one.png', 'two.png'], undefined, 'one.png'],
  [['one.png', 'two.png'], 'flavour_2', 'two.png'],
  [['one.png'], 'flavour_2', undefined],
  [['one.png'], 'flavour_0', undefined],
  [['one.png'], 'large', 'one.png'],
])('from the icons %j the flavour %s chooses %s', (asset, flavour, icon) => {
  expect(iconOfFlavour(asset, flavour)).toBe(icon);
});

test('a focused button shows the second icon on televisions, and the first icon on phones', () => {
  const icons = ['normal.png', 'focused.png'];
  expect(extractAsset(false, icons, 'focused')).toEqual({ uri: 'focused.png' });
  expect(extractAsset(false, icons, 'default')).toEqual({ uri: 'normal.png' });
  expect(extractAsset(true, icons, 'focused')).toEqual({ uri: 'normal.png' });
});
