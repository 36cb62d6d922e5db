import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { loadAppContext } from '../store/context';
import type { NavigationSource } from './NavigationContext';
import { withNavigationProvider } from './NavigationProvider';
import { useNavigationSource } from './useNavigation';

test('if a new layout lacks the current screen, its home screen opens once the film or hook above has ended', async () => {
  const store = createVettoStore({ initialState: { appData: { layoutVersion: 'v2' } } });
  const load = (...screens: object[]) =>
    act(() => void store.dispatch(loadAppContext('rivers')({ screens })));
  const home = (id: string) => ({ id, type: 'river', home: true });
  let source = {} as NavigationSource;
  const App = withNavigationProvider({})(() => {
    source = useNavigationSource();
    return null;
  });
  load(home('first'));
  render(<App />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const route = () => source.get().currentRoute;
  await act(async () => source.get().goHome());
  expect(route()).toBe('/river/first');

  await act(async () => source.get().openVideoModal({ id: 'film' }));
  load(home('second'));
  expect(source.get().videoModalState.mode).toBe('MAXIMIZED');
  await act(async () => source.get().minimiseVideoModal());
  expect(route()).toBe('/river/second');
  expect(source.get().videoModalState).toMatchObject({ visible: true, mode: 'MINIMIZED' });

  const callback = vi.fn();
  const login = { hookPlugin: { identifier: 'login' }, callback };
  await act(async () => source.get().openModal({ item: login, props: { screenType: 'hooks' } }));
  load(home('third'));
  expect(callback).not.toHaveBeenCalled();
  await act(async () => source.get().dismissModal());
  expect(route()).toBe('/river/third');
});
