/*
 * Checks when the first screen has a menu button. With a drawer there is one whether or not the
 * layout has an icon for it; with a menu of kind 'bar' there is one only if the layout supplies
 * menu_button.
 */
import { render } from '@testing-library/react';
import { noop } from 'es-toolkit';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { createVettoStore } from '../../../app/createVettoStore';
import type { Navigator } from '../../../core/navigation/types';
import type { NavBarProps } from '../../types';
import { NavBarLeftButtons } from './NavBarLeftButtons';

/**
 * With nothing to go back to and the home river active, useLeftIcon takes the menu case and not
 * the back button.
 */
const home = { canGoBack: () => false, activeRiver: { id: 'home', home: true } } as unknown as Navigator;
const own = { menu_button: 'https://pictures.example/menu.png' };

test.each<[NavBarProps['menu'], NavBarProps['assets'], number]>([
  ['drawer', {}, 1],
  ['drawer', own, 1],
  ['bar', {}, 0],
  ['bar', own, 1],
])('with a menu of kind "%s" and the icons %j there are %i menu buttons', (menu, assets, count) => {
  const { container } = render(
    <Provider store={createVettoStore()}>
      <NavBarLeftButtons
        navigator={home}
        menu={menu}
        assets={assets}
        toggleMenu={noop}
        sendMenuToggleEvent={noop}
        sendBackButtonClickEvent={noop}
      />
    </Provider>,
  );
  // Without an icon the component renders null, which leaves the container empty.
  expect(container.childElementCount).toBe(count);
});
