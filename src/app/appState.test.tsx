/*
 * Checks that withAppManager reads the plugins at each change of the app's state, not once at
 * mounting.
 */
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { exportPlugin } from '../core/plugins/registry';
import { loadAppContext } from '../core/store/context';
import { withAppManager } from './appState';
import { createVettoStore } from './createVettoStore';

test('an app state listener gets the configuration that arrived after the start', () => {
  const run = vi.fn();
  const diary = exportPlugin('Diary', { isAppStateListener: true, run }, 'general', 'diary');
  const store = createVettoStore({ initialState: { plugins: [diary] } });
  const App = withAppManager(() => null);
  render(<App />);

  // The configuration must arrive after the render: a listener list captured at mounting would
  // still hold the diary without its 12 pages, and the expectation below would fail.
  store.dispatch(loadAppContext('plugins')([{ ...diary, configuration: { pages: 12 } }]));
  document.dispatchEvent(new Event('visibilitychange'));
  expect(run).toHaveBeenCalledWith('active', { pages: 12 }, expect.anything());
});
