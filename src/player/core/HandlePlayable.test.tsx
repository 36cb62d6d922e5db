import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { whenDrawn } from '../../core/late/whenDrawn';
import { NavigationContext, type NavigationSource } from '../../core/navigation/NavigationContext';
import { exportPlugin } from '../../core/plugins/registry';
import { ThemeManager } from '../../core/theme/ThemeManager';
import { HandlePlayable } from './HandlePlayable';
import { playerManager } from './playerManager';
import type { PlayerPluginProps } from './types';

const navigator = { videoModalState: { route: '/river/home/playable/cinema', playNextItem: null } };
const source = { get: () => navigator, subscribe: () => () => undefined } as unknown as NavigationSource;

/** A player whose author has forgotten the ref. */
const Cinema = ({ pluginConfiguration }: PlayerPluginProps) => `Skips ${pluginConfiguration?.skip} s`;

test('a player from outside gets its settings, and a warning once its code has loaded without setting the ref', async () => {
  const register = vi.spyOn(playerManager, 'registerPlayer');
  const open = (module: object) => {
    const plugin = exportPlugin('Cinema', module, 'player', 'cinema-player');
    const store = createVettoStore({
      initialState: {
        plugins: [{ ...plugin, configuration: { skip: 15 } }],
        rivers: { cinema: { id: 'cinema', type: 'cinema-player' } },
        appData: { layoutVersion: 'v2' },
      },
    });
    return render(
      <Provider store={store}>
        <NavigationContext value={source}>
          <ThemeManager plugins={[]}>
            <HandlePlayable isModal item={{ id: 'otter' }} mode="MAXIMIZED" />
          </ThemeManager>
        </NavigationContext>
      </Provider>,
    );
  };
  const { container, unmount } = open(Cinema);
  expect(container.textContent).toBe('Skips 15 s');
  expect(register.mock.calls).toEqual([[null]]);
  unmount();

  register.mockClear();
  open(whenDrawn(async () => Cinema));
  expect(register).not.toHaveBeenCalled();
  await act(async () => void playerManager.invokeHandler('load'));
  expect(register.mock.calls).toEqual([[null]]);
});
