/*
 * Checks that a broken plugin does not take the others down with it, once for the providers of
 * action plugins and once for app state listeners. Each test passes draw a component and a set of
 * plugin modules, which become the plugins in a new store.
 */
import { act, render } from '@testing-library/react';
import { type ComponentType, useContext } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { ActionsContext } from '../cells/engine/useActions';
import { exportPlugin } from '../core/plugins/registry';
import { withActionsProvider } from './ActionsProvider';
import { withAppManager } from './appState';
import { createVettoStore } from './createVettoStore';

type Inner = ComponentType<object>;

const plugin = (identifier: string, module: object) =>
  exportPlugin(identifier, module, 'general', identifier);

/**
 * The keys become the identifiers, and their order becomes the order of the plugins, on which both
 * expectations depend.
 */
function draw(Component: ComponentType, modules: Readonly<Record<string, object>>) {
  const plugins = Object.entries(modules).map(([identifier, module]) => plugin(identifier, module));
  return render(
    <Provider store={createVettoStore({ initialState: { plugins } })}>
      <Component />
    </Provider>,
  );
}

test('if the provider of an action plugin fails, only this provider is left out', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const provider = (name: string) => (Component: Inner) => (props: object) => (
    <>
      {`${name} `}
      <Component {...props} />
    </>
  );
  const raise = () => {
    throw new Error('broken');
  };
  const App = withActionsProvider(() => Object.keys(useContext(ActionsContext)?.actions ?? {}).join());
  // The two broken plugins fail at different moments: the provider of wraps throws when it is
  // applied, while that of draws returns a component that throws only when it is rendered.
  const { container } = draw(App, {
    first: { actionName: 'first', contextProvider: provider('First') },
    wraps: { actionName: 'wraps', contextProvider: raise },
    draws: { actionName: 'draws', contextProvider: () => raise },
    last: { actionName: 'last', contextProvider: provider('Last') },
  });
  // First and Last are the only providers drawn, yet the actions of all four plugins remain in the
  // context.
  expect(container.textContent).toBe('First Last first,wraps,draws,last');
});

test('app state listeners run even after one has failed, until one does not return true', async () => {
  const heard: string[] = [];
  const listener = (name: string, answer: () => unknown) => ({
    isAppStateListener: true,
    run: () => {
      heard.push(name);
      return answer();
    },
  });
  // No listener has a weight, so all count as 0 and keep the order in which they are written.
  draw(
    withAppManager(() => null),
    {
      throws: listener('throws', () => {
        throw new Error('broken');
      }),
      rejects: listener('rejects', () => Promise.reject(new Error('broken'))),
      passes: listener('passes', async () => true),
      silent: listener('silent', () => undefined),
      never: listener('never', () => true),
    },
  );
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  // The answer of silent is undefined, which ends the round before never is asked. The listeners
  // are awaited one after another, so the list may fill only after the event.
  await vi.waitFor(() => expect(heard).toEqual(['throws', 'rejects', 'passes', 'silent']));
});
