/*
 * Merges each device's core plugins with the app's own and compares the identifiers with their
 * `Set`, which drops repeats, so a duplicate makes the lists differ.
 */
import { expect, test } from 'vitest';
import { mergePlugins } from './core/plugins/registry';
import { appPlugins, corePlugins, mobileCorePlugins, tvCorePlugins } from './pluginLists';

test.each([
  { device: 'phone', ofDevice: mobileCorePlugins },
  { device: 'television', ofDevice: tvCorePlugins },
])('no two plugins of a $device have the same identifier', ({ ofDevice }) => {
  const merged = mergePlugins([...corePlugins, ...ofDevice], appPlugins);
  const identifiers = merged.map(({ identifier }) => identifier);
  expect(identifiers).toEqual([...new Set(identifiers)]);
});
