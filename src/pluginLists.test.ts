import { expect, test } from 'vitest';
import { mergePlugins } from './core/plugins/registry';
import { appPlugins, corePlugins, mobileCorePlugins, tvCorePlugins } from './pluginLists';

test.each([
  { device: 'phone', ofDevice: mobileCorePlugins, count: 41 },
  { device: 'television', ofDevice: tvCorePlugins, count: 44 },
])('a $device has $count plugins with different identifiers', ({ ofDevice, count }) => {
  const merged = mergePlugins([...corePlugins, ...ofDevice], appPlugins);
  expect(merged).toHaveLength(count);
  expect(new Set(merged.map(({ identifier }) => identifier)).size).toBe(count);
});
