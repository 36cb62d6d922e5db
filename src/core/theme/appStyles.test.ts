/*
 * Checks the lookup of colours and pictures by name.
 */
import { expect, test } from 'vitest';
import { getAppAsset, getAppStyle } from './appStyles';

const colour = { color: '#FF000000' };

// In the second case, the empty "tv" section hides the universal colour.
test.each([
  [{ universal: { background_color: colour } }, colour],
  [{ universal: { background_color: colour }, tv: {} }, undefined],
  [{}, undefined],
])('the styles %j give the background %j', (styles, expected) => {
  expect(getAppStyle('BACKGROUND_COLOR', styles)).toEqual(expected);
});

test("a picture is found under the platform's own key for it", () => {
  const remote = { assets: { universal: { launch: '/launch.png', splash: '/splash.png' } } };
  expect(getAppAsset('SPLASH_SCREEN', remote)).toBe('/launch.png');
  // Every object inherits `toString`, so this name is rejected only if the lookup checks own keys.
  expect(getAppAsset('toString', remote)).toBeUndefined();
});
