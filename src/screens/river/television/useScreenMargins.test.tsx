/*
 * Renders the hook inside a store, a navigator and a theme, and compares the top and bottom
 * margins it returns for different screens. Each case supplies only the members that set its
 * screen apart.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import { NavigationContext } from '../../../core/navigation/NavigationContext';
import type { Navigator } from '../../../core/navigation/types';
import { exportPlugin } from '../../../core/plugins/registry';
import { ThemeManager } from '../../../core/theme/ThemeManager';
import { observable } from '../../../core/utils/observable';
import { useScreenMargins } from './useScreenMargins';

/**
 * Neither value is 0 or 50, so a result shows whether it came from the theme, from the screen's
 * own style or from having no menu.
 */
const theme = { screen_margin_top: 190, screen_margin_bottom: 20 };
const themes = [
  exportPlugin('theme', { isTheme: true, id: 'base-theme', getProps: () => theme }, 'general', 'theme'),
];
const withoutMenu = { general: { allow_screen_plugin_presentation: true } };

// Each case lists a title, the screen's extra members, and the expected top and bottom margins.
// The screen's own margin is the text '50', but the result has to be the number 50. Without a menu
// that top margin remains, while the bottom one drops to 0.
test.each<[string, object, number, number]>([
  ['with a menu has the margins of the theme', {}, 190, 20],
  ['without a menu has no margins', withoutMenu, 0, 0],
  ['with its own top margin keeps this margin', { styles: { screen_margin_top: '50' } }, 50, 20],
  [
    'with its own top margin keeps this margin without a menu',
    { ...withoutMenu, styles: { screen_margin_top: '50' } },
    50,
    0,
  ],
  ['with a search bar has the margins of the theme', { type: 'lm_search_screen' }, 190, 20],
])("a television's screen %s", (_, members, top, bottom) => {
  // The same record serves as the river in the store and as the navigator's screen data, so both
  // sources agree.
  const screen = { id: 'home', ...members };
  // The cast allows a navigator with just the route and the screen data.
  const navigator = { currentRoute: '/river/home', screenData: screen } as unknown as Navigator;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={createVettoStore({ initialState: { rivers: { home: screen } } })}>
      <NavigationContext value={observable(navigator)}>
        <ThemeManager plugins={themes}>{children}</ThemeManager>
      </NavigationContext>
    </Provider>
  );
  expect(renderHook(useScreenMargins, { wrapper }).result.current).toEqual({ top, bottom });
});
