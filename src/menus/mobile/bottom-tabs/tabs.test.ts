/*
 * Checks the width of a tab and the lookup of the tab that a route belongs to.
 */
import { expect, test } from 'vitest';
import { calculateTabWidth, getTabForRoute } from './tabs';

// On a tablet, 1024 / 4 gives a share of 256, which is cut to 180 or to the configured 120, and
// 300 / 5 gives 60, which is raised to 80.
test.each([
  { tabs: 5, window: 375, isTablet: false, width: 75 },
  { tabs: 4, window: 1024, isTablet: true, width: 180 },
  { tabs: 4, window: 1024, isTablet: true, max: '120', width: 120 },
  { tabs: 4, window: 1024, isTablet: true, max: '', width: 180 },
  { tabs: 5, window: 300, isTablet: true, width: 80 },
])('$tabs tabs in a window of $window are $width wide each', ({ tabs, window, isTablet, max, width }) => {
  expect(calculateTabWidth(max, window, tabs, isTablet)).toBe(width);
});

// Only the first screen counts: the second route ends in a film but starts at 'shows', which is
// tab 1.
test.each([
  ['/river/home', 0],
  ['/river/shows/river/show/playable/film', 1],
  ['/river/elsewhere', -1],
  ['/', -1],
])('the route %s belongs to tab %i', (route, tab) => {
  const items = ['home', 'shows'].map((target) => ({ id: target, type: 'label', data: { target } }));
  expect(getTabForRoute(items, route)).toBe(tab);
});
