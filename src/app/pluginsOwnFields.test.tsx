/*
 * Checks that the app calls a plugin's functions as methods of the object that holds them. One
 * recording function stands in every slot of a fake plugin, and the callers then run one after
 * another, each adding the `field` it sees through `this` to a shared list.
 */
import { render, renderHook } from '@testing-library/react';
import { noop } from 'es-toolkit';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { callAllWith, getNetworkHooks } from '../core/network/networkHooks';
import { exportPlugin } from '../core/plugins/registry';
import { ApplyScreenHooks } from '../core/screenHooks/ApplyScreenHooks';
import { collectThemes } from '../core/theme/ThemeManager';
import { useUrlSchemeHandler } from '../menus/deeplinks/useUrlSchemeHandler';
import { usePlayNext } from '../player/core/usePlayNext';
import { createVettoStore } from './createVettoStore';

vi.mock('../core/navigation/useNavigation', () => ({
  useNavigation: () => ({ videoModalState: {} }),
  useIsCurrentScreen: () => true,
}));

test('the functions of a plugin can use the fields beside them', () => {
  const found: unknown[] = [];
  // A function called without its object gets an undefined `this` in a module. The optional
  // chaining then records undefined instead of throwing, and the comparison at the end shows which
  // call lost its object.
  function find(this: { readonly field: string } | undefined) {
    found.push(this?.field);
    return {};
  }
  const module = {
    field: 'module',
    isTheme: true,
    id: 'theme',
    getProps: find,
    useScreenHook: find,
    useTotalDuration: find,
    useConfiguration: find,
    networkHooks: { field: 'network', onConnectionLost: find },
    urlScheme: { field: 'link', host: 'say', handler: find },
  };
  const plugins = [exportPlugin('Outside', module, 'player_overlay', 'outside')];
  const store = createVettoStore({ initialState: { plugins } });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

  collectThemes(plugins, false);
  render(<ApplyScreenHooks />, { wrapper });
  renderHook(() => usePlayNext({ id: 'film' }, 'FULLSCREEN', false), { wrapper });
  callAllWith(getNetworkHooks(plugins).onConnectionLost, {});
  // The host in this url has to equal `urlScheme.host`, here `say`, for the handler to be found.
  renderHook(() => useUrlSchemeHandler({ url: 'pebblo://say', onFinish: noop, isLatest: () => true }));
  // The list follows the order of the calls above, so moving one of them changes the expected
  // order. A missing or repeated call fails as well.
  expect(found).toEqual(['module', 'module', 'module', 'module', 'network', 'link']);
});
