import { expect, test } from 'vitest';
import { builtInConfiguration } from '../../src/config/builtInConfiguration';
import { televisionConfiguration } from '../../src/config/television/configuration';
import { findDangling } from './findDangling';
import { tabbedLayout } from './tabbedLayout';

test('everything that the built-in configuration names is there', () => {
  expect(findDangling(builtInConfiguration)).toEqual([]);
});

test('so is everything that the layout with tabs names', () => {
  expect(findDangling({ ...builtInConfiguration, layout: tabbedLayout })).toEqual([]);
});

test("so is everything that the television's layout names", () => {
  expect(findDangling(televisionConfiguration)).toEqual([]);
});

test.each([
  ['"LumenoPlayerPlugin"', '"LostPlayer"', 'Player > type: LostPlayer'],
  ['highlights"', 'lowlights"', 'Home > ui_components > 0 > data > source'],
  ['round/play.png', 'round/ploy.png', 'video_badge'],
  ['pipesv2://offline-content-button"', 'pipesv2://nobody"', 'pipesv2://nobody'],
])('%s in place of %s is found', (there, missing, named) => {
  const changed = JSON.parse(JSON.stringify(builtInConfiguration).replaceAll(there, missing));
  expect(findDangling(changed).join('\n')).toContain(named);
});

test('a target that no screen has is found', () => {
  const { layout } = builtInConfiguration;
  const screens = layout.screens?.filter(({ name }) => name !== 'Shows');
  const dangling = findDangling({ ...builtInConfiguration, layout: { ...layout, screens } });
  expect(dangling.join('\n')).toMatch(/navigations > Side menu > nav_items > 1 > data > target/);
});
