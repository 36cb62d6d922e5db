/*
 * Renders `HandlePlayable` with a real store and a stubbed navigator, and reads the chosen player
 * from the text on the page. Two player plugins are installed, so the text tells whether the
 * choice came from the screen's type or fell back to the first player. The tests also watch
 * `playerManager.registerPlayer`, since a player that sets no ref shows up there as a registration
 * of null.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { whenDrawn } from '../../core/late/whenDrawn';
import { NavigationContext, type NavigationSource } from '../../core/navigation/NavigationContext';
import { exportPlugin } from '../../core/plugins/registry';
import { ThemeManager } from '../../core/theme/ThemeManager';
import type { PipesEntry } from '../../core/types/feed';
import { HandlePlayable } from './HandlePlayable';
import { playerManager } from './playerManager';
import type { PlayerPluginProps } from './types';

/**
 * The default route ends in 'cinema', the id of a river whose type is also the identifier of the
 * Cinema plugin. Passing null leaves the choice to the entry's own type.
 */
function open(module: object, item: PipesEntry, route: string | null = '/river/home/playable/cinema') {
  const navigator = { videoModalState: { route, playNextItem: null } };
  const source = { get: () => navigator, subscribe: () => () => undefined } as unknown as NavigationSource;
  const cinema = exportPlugin('Cinema', module, 'player', 'cinema-player');
  // 'Other' comes first on purpose: the fallback by plugin type finds it before Cinema, so a wrong
  // fallback changes the text.
  const store = createVettoStore({
    initialState: {
      plugins: [
        exportPlugin('Other', () => 'The first player', 'player', 'other-player'),
        { ...cinema, configuration: { skip: 15 } },
      ],
      rivers: {
        cinema: { id: 'cinema', type: 'cinema-player', plugin_type: 'player' },
        details: { id: 'details', type: 'general_content' },
      },
      contentTypes: { video: { screen_id: 'cinema' }, series: { screen_id: 'details' } },
      appData: { layoutVersion: 'v2' },
    },
  });
  return render(
    <Provider store={store}>
      <NavigationContext value={source}>
        <ThemeManager plugins={[]}>
          <HandlePlayable isModal item={item} mode="MAXIMIZED" />
        </ThemeManager>
      </NavigationContext>
    </Provider>,
  );
}

/** A player whose author has forgotten the ref. */
const Cinema = ({ pluginConfiguration }: PlayerPluginProps) => `Skips ${pluginConfiguration?.skip} s`;

test('a player from outside gets its settings, and a warning once its code has loaded without setting the ref', async () => {
  const register = vi.spyOn(playerManager, 'registerPlayer');
  const { container, unmount } = open(Cinema, { id: 'otter' });
  expect(container.textContent).toBe('Skips 15 s');
  expect(register.mock.calls).toEqual([[null]]);
  unmount();

  // Forgets the first half's calls, so that the count below belongs to the late player alone.
  register.mockClear();
  open(
    whenDrawn(async () => Cinema),
    { id: 'otter' },
  );
  // While the code may still be loading, a missing ref proves nothing, so no registration is
  // expected before 'load'.
  expect(register).not.toHaveBeenCalled();
  await act(async () => void playerManager.invokeHandler('load'));
  expect(register.mock.calls).toEqual([[null]]);
});

test.each([
  ['video', 'Skips 15 s'],
  ['series', 'The first player'],
])('without a route, the type "%s" chooses the player that shows "%s"', (value, text) => {
  // 'video' leads to the river 'cinema', whose type names a player. 'series' leads to 'details', a
  // general screen, so the first player is used.
  const { container } = open(Cinema, { id: 'otter', type: { value } }, null);
  expect(container.textContent).toBe(text);
});
