/*
 * Checks which buttons `BarView` draws and how it mirrors itself, with `useIsRTL` mocked to choose
 * the reading direction.
 */
import { render } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useIsRTL } from '../../core/utils/localization';
import { BarView } from './BarView';

vi.mock('../../core/utils/localization', () => ({ useIsRTL: vi.fn(() => false) }));
// Restores left-to-right after each test, so that the mirrored case doesn't affect others.
afterEach(() => vi.mocked(useIsRTL).mockReturnValue(false));

const closable = { backHandler: null, closeHandler: () => {}, title: 'Log in' };

test('the bar shows only the buttons that have a handler', () => {
  // Counts images, since a button without a handler is replaced by an empty space.
  const pictures = (element: React.ReactElement) => render(element).container.querySelectorAll('img').length;
  expect(pictures(<BarView screenStyles={{}} />)).toBe(0);
  expect(pictures(<BarView screenStyles={{ close_button_image: '/close.png' }} barState={closable} />)).toBe(
    1,
  );
});

test('in right-to-left languages the bar is mirrored, but its title stays readable', () => {
  // Must come before the render, because the bar keeps its first reading direction.
  vi.mocked(useIsRTL).mockReturnValue(true);
  const bar = { ...closable, title: 'Sign in' };
  const { container, getByText } = render(<BarView screenStyles={{}} barState={bar} />);
  expect(getComputedStyle(container.firstElementChild!).transform).toBe('scaleX(-1)');
  // The title's own flip cancels that of the bar: -1 * -1 = 1.
  expect(getComputedStyle(getByText('Sign in').parentElement!).transform).toBe('scaleX(-1)');
});
