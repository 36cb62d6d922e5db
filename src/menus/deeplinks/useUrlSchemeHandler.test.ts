/*
 * Runs the hook with a plugin in the store and checks that the plugin's handler receives the link
 * with its parsed query. The two spellings of the host show that capital letters do not matter on
 * either side.
 */
import { renderHook } from '@testing-library/react';
import { noop } from 'es-toolkit';
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { exportPlugin } from '../../core/plugins/registry';
import { useUrlSchemeHandler } from './useUrlSchemeHandler';

test.each(['sayHello', 'sayhello'])("a link runs a plugin's command named %s", (host) => {
  const handler = vi.fn();
  const greeter = exportPlugin('Greeter', { urlScheme: { host, handler } }, 'general', 'greeter');
  createVettoStore({ initialState: { plugins: [greeter] } });
  // The query is absent here, because the hook has to derive `{ name: 'Pip' }` from the address.
  const link = { url: 'pebblo://sayHello?name=Pip', onFinish: noop, isLatest: () => true };
  renderHook(() => useUrlSchemeHandler(link));
  expect(handler).toHaveBeenCalledWith({ ...link, query: { name: 'Pip' } });
});
