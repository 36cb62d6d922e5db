/*
 * Checks how published rules and styles become a screen configuration, and which colours the
 * refresh indicator gets from the styles and the theme. The configuration is read through the
 * plain function, so no store or rendering is needed.
 */
import { expect, test } from 'vitest';
import { getRefreshColours } from './chrome/refreshColours';
import { getScreenConfiguration } from './useScreenConfiguration';

const read = ({ rules = {}, styles = {} }: { rules?: object; styles?: object }, onTablet = false) =>
  getScreenConfiguration({ id: 'home', rules: { ...rules }, styles: { ...styles } }, onTablet);

// The result is the published ratio minus 1, so '0.5' gives -0.5. Both 0 and 'soon' fall back to
// 1.4, and `closeTo` absorbs the rounding error of 1.4 - 1.
test.each([
  [{ pre_trigger_ratio: 2 }, { preTriggerRatio: 1 }],
  [{ pre_trigger_ratio: '0.5' }, { preTriggerRatio: -0.5 }],
  [{ pre_trigger_ratio: 0 }, { preTriggerRatio: expect.closeTo(0.4) }],
  [{ pre_trigger_ratio: 'soon' }, { preTriggerRatio: expect.closeTo(0.4) }],
  [{ lazy_loading_enabled: 'false' }, { lazyLoadingEnabled: false }],
  [{ lazy_loading_enabled: 'no' }, { lazyLoadingEnabled: true }],
])('the published rules %j are read as %j', (rules, expected) => {
  expect(read({ rules })).toMatchObject(expected);
});

test('a spacing of 0 is kept, and a spacing that is not a number is left out', () => {
  const styles = {
    screen_padding_left: '12',
    screen_padding_right: '',
    screen_margin_top: 'x',
    screen_padding_top: 0,
  };
  // The two rules are always set for a known river, so they are taken out to compare the spacings
  // exactly.
  const { preTriggerRatio, lazyLoadingEnabled, ...spacings } = read({ styles });
  expect(spacings).toEqual({ paddingLeft: 12, paddingTop: 0 });
});

test("a tablet with its own theme ignores the phone's spacings", () => {
  const styles = { screen_padding_top: 10, tablet_screen_margin_top: 5 };
  expect(read({ styles }, true)).toMatchObject({ paddingTop: 10 });

  // With `tablet_theme`, only keys with the tablet prefix count. The phone's padding of 10 is not
  // used as a fallback.
  const own = read({ styles: { ...styles, tablet_theme: true } }, true);
  expect(own).toMatchObject({ marginTop: 5 });
  expect(own).not.toHaveProperty('paddingTop');
});

// A colour in the screen's styles and the same colour in the theme give the same pair. An
// indicator colour of its own replaces the indicator only; the background stays gray.
test.each([
  [{ screen_background_color: 'rgba(250, 250, 250, 1)' }, undefined, 'gray', 'white'],
  [{ screen_background_color: 'rgba(0, 0, 0, 1)' }, undefined, 'white', 'gray'],
  [{}, 'rgba(250, 250, 250, 1)', 'gray', 'white'],
  [{}, '#ffffff', 'white', 'gray'],
  [{ pull_to_refresh_indicator_color: 'red' }, undefined, 'red', 'gray'],
])(
  'with the styles %j and the theme background %s, the indicator is %s on %s',
  (styles, theme, indicator, background) => {
    expect(getRefreshColours(styles, theme)).toMatchObject({ indicator, background });
  },
);
