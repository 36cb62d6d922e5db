/*
 * Checks which late code is fetched and when, using `preload` functions that record their calls.
 * The tests share module state: `preloadRest` leaves preloading switched on, and `connection`
 * keeps its last value, so a test can depend on those before it.
 */
import { expect, test, vi } from 'vitest';
import { whenAsked } from '../late/whenAsked';
import { connection } from '../network/connection';
import type { CellStyles, LayoutDocument } from '../types/configuration';
import { preloadHomeScreen, preloadRest } from './preload';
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
  wide: { plugin_identifier: 'cell_1_mobile', configuration: { assets: { action_identifier: 'heart' } } },
  small: { plugin_identifier: 'cell_2_mobile' },
} as unknown as CellStyles;

test('preloading the home screen fetches only the code of its rows, cells, buttons, hooks and menus', async () => {
  const fetched: string[] = [];
  const late = (identifier: string) => ({ preload: async () => void fetched.push(identifier) });
  const plugins = ['group-lm', 'grid-lm', 'cell_1_mobile', 'cell_2_mobile', 'heart', 'bottom-tabs'].map(
    (identifier) => exportPlugin(identifier, Object.assign(vi.fn(), late(identifier)), 'general', identifier),
  );
  // The module itself has no `preload`, only its member does, so this covers the search through
  // members.
  const gate = exportPlugin('Gate', { Component: late('gate') }, 'general', 'gate');
  // The layout names the cell style `wide`, so this record is selected too, and its undefined
  // module must yield no code.
  const missing = exportPlugin('Missing', undefined, 'general', 'wide');

  await preloadHomeScreen(layout, cellStyles, [...plugins, gate, missing]);
  // The order is that of the plugin list. `grid-lm` is only on the other screen, and no row uses
  // the style `small`, which names `cell_2_mobile`.
  expect(fetched).toEqual(['group-lm', 'cell_1_mobile', 'heart', 'bottom-tabs', 'gate']);
});

test("preloading the rest fetches all other code, except for other platforms' plugins", async () => {
  const fetched: string[] = [];
  const track = (name: string) =>
    whenAsked(async () => {
      fetched.push(name);
      return () => undefined;
    });
  track('dialog');
  const ours = exportPlugin('Ours', { run: track('ours') }, 'general', 'ours');
  // Exporting takes this code out of the shared set, and the plugin is not passed to
  // `preloadRest`, so nothing fetches it.
  exportPlugin('Theirs', track('theirs'), 'general', 'theirs');

  await preloadRest([ours]);
  // Preloading is still on, so this is fetched at once instead of being stored. Nothing awaits
  // that fetch, hence the `waitFor` below.
  track('added later');
  await vi.waitFor(() => expect(fetched).toEqual(['dialog', 'ours', 'added later']));
});

test('preloading the rest waits while there is no network', async () => {
  // `details` must be present: without it `isOnline` gives null, and only false makes the preload
  // wait.
  const connect = (isConnected: boolean) =>
    connection.set({ type: 'wifi', isConnected, isInternetReachable: isConnected, details: {} });
  const preload = vi.fn(async () => undefined);

  connect(false);
  const rest = preloadRest([exportPlugin('Late', { preload }, 'general', 'late')]);
  // A timer runs after the pending promise callbacks, so a preload that did not wait would have
  // been called by then.
  await new Promise((resolve) => setTimeout(resolve));
  expect(preload).not.toHaveBeenCalled();

  connect(true);
  await rest;
  expect(preload).toHaveBeenCalledOnce();
});
