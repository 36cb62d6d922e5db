/*
 * Runs the home-screen preload on a layout with two screens and checks that only plugins named by
 * the home screen or the navigations are fetched. A cell's plugin is reached in two steps: the
 * layout names the style `wide`, and that style names `cell_1_mobile`.
 */
import { expect, test, vi } from 'vitest';
import type { CellStyles, LayoutDocument } from '../types/configuration';
import { preloadHomeScreen } from './preloadPlugins';
import { exportPlugin } from './registry';

const layout = {
  navigations: [{ category: 'menu', navigation_type: 'bottom-tabs' }],
  screens: [
    { id: 'other', ui_components: [{ component_type: 'grid-lm' }] },
    {
      id: 'first',
      home: true,
      hooks: { preload_plugins: [{ identifier: 'gate' }] },
      ui_components: [
        { component_type: 'group-lm', ui_components: [{ styles: { cell_plugin_configuration_id: 'wide' } }] },
      ],
    },
  ],
} as unknown as LayoutDocument;
const cellStyles = {
  wide: { plugin_identifier: 'cell_1_mobile' },
  small: { plugin_identifier: 'cell_2_mobile' },
} as unknown as CellStyles;

test('the home screen fetches the code of its rows, cells, hooks and menus, and no other', async () => {
  const fetched: string[] = [];
  const late = (identifier: string) => ({ preload: async () => void fetched.push(identifier) });
  const plugins = ['group-lm', 'grid-lm', 'cell_1_mobile', 'cell_2_mobile', 'bottom-tabs'].map((identifier) =>
    exportPlugin(identifier, Object.assign(vi.fn(), late(identifier)), 'general', identifier),
  );
  // Only a member of this module can be preloaded, not the module itself.
  const gate = exportPlugin('Gate', { Component: late('gate') }, 'general', 'gate');
  // Selected because its identifier equals the style id in the layout; its undefined module must
  // not throw.
  const missing = exportPlugin('Missing', undefined, 'general', 'wide');

  await preloadHomeScreen(layout, cellStyles, [...plugins, gate, missing]);
  expect(fetched).toEqual(['group-lm', 'cell_1_mobile', 'bottom-tabs', 'gate']);
});
