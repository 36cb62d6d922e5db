/*
 * Checks that the configurations name nothing that is missing, and that `findDangling` notices
 * when they do. The first tests expect an empty list for the documents as they stand. The later
 * ones break a copy in one place and look for the path or the value among the findings.
 */
import { expect, test } from 'vitest';
import { builtInConfiguration } from '../../src/config/builtInConfiguration';
import { televisionConfiguration } from '../../src/config/television/configuration';
import { findDangling } from './findDangling';
import { plainTabsLayout } from './plainTabsLayout';

test('the built-in configuration names no screen, plugin, file or feed that is missing', () => {
  expect(findDangling(builtInConfiguration)).toEqual([]);
});

test('the layout with tabs names no screen, plugin, file or feed that is missing', () => {
  expect(findDangling({ ...builtInConfiguration, layout: plainTabsLayout })).toEqual([]);
});

test("the television's configuration names no screen, plugin, file or feed that is missing", () => {
  expect(findDangling(televisionConfiguration)).toEqual([]);
});

test.each([
  ['"LumenoPlayerPlugin"', '"LostPlayer"', 'Player > type: LostPlayer'],
  ['highlights"', 'lowlights"', 'Home > ui_components > 0 > data > source'],
  ['round/play.png', 'round/ploy.png', 'video_badge'],
  ['pipesv2://offline-content-button"', 'pipesv2://nobody"', 'pipesv2://nobody'],
])('changing %s to %s is reported as a missing item', (there, missing, named) => {
  // Works on the JSON text, so the change reaches every depth, and parsing gives a copy that
  // leaves the shared configuration as it was.
  const changed = JSON.parse(JSON.stringify(builtInConfiguration).replaceAll(there, missing));
  expect(findDangling(changed).join('\n')).toContain(named);
});

test('a menu item that leads to a missing screen is reported', () => {
  const { layout } = builtInConfiguration;
  // Only the screen goes. The menu item keeps its target, an id that no longer belongs to a
  // screen.
  const screens = layout.screens?.filter(({ name }) => name !== 'Shows');
  const dangling = findDangling({ ...builtInConfiguration, layout: { ...layout, screens } });
  // The `1` is an index: a record without a `name` appears in the path by its position.
  expect(dangling.join('\n')).toMatch(/navigations > Side menu > nav_items > 1 > data > target/);
});
