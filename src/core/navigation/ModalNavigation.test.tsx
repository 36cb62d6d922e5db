/*
 * Clicks one button inside `ModalNavigation` twice, over a fake navigator, and counts which of its
 * two exits each click reaches.
 */
import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { observable } from '../utils/observable';
import { ModalNavigation } from './ModalNavigation';
import { NavigationContext } from './NavigationContext';
import type { Navigator } from './types';
import { useNavigationSource } from './useNavigation';

it('going back from a modal closes it, but leaves the current screen if another screen has closed the modal', () => {
  const goBack = vi.fn();
  const dismissModal = vi.fn();
  const source = observable({ modalState: { visible: true }, goBack, dismissModal } as unknown as Navigator);

  function Page() {
    const { get } = useNavigationSource();
    return <button type="button" onClick={() => get().goBack()} />;
  }
  render(
    <NavigationContext value={source}>
      <ModalNavigation>
        <Page />
      </ModalNavigation>
    </NavigationContext>,
  );
  const button = screen.getByRole('button');
  button.click();
  expect([dismissModal, goBack].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

  // The page stays mounted while the modal disappears from the navigator. The second click must
  // reach the real `goBack`, which works only because the view reads `modalState` at each call.
  source.set({ ...source.get(), modalState: null });
  button.click();
  expect([dismissModal, goBack].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
