/*
 * Checks both pictures: the one for devices, which scales and fetches SVGs, and the one for
 * browsers, whose failed images are requested again. The last test also runs through
 * `FailedPicture` and the waits of `useRetry`.
 */
import { act, cleanup, fireEvent, render } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { Picture } from './Picture.tsx';
import { Picture as PictureInBrowser } from './Picture.web';
import { svgImage } from './svgImage';

afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test.each([
  [undefined, 'xMidYMid slice'],
  ['cover', 'xMidYMid slice'],
  ['contain', 'xMidYMid meet'],
  ['stretch', 'none'],
] as const)('on devices an SVG with the resize mode %s is scaled by the rule %s', (resizeMode, ratio) => {
  const { container } = render(
    <Picture uri={svgImage('0 0 2 1', '<path d="M0 0h2"/>')} resizeMode={resizeMode} />,
  );
  expect(container.querySelector('svg')?.getAttribute('preserveAspectRatio')).toBe(ratio);
});

test('on devices an SVG is fetched once, even when its picture renders again', async () => {
  const fetch = vi.fn(async () => new Response('<svg viewBox="0 0 2 1"><path d="M0 0h2"/></svg>'));
  vi.stubGlobal('fetch', fetch);
  const picture = () => <Picture uri="https://a.test/icon.svg" />;
  const { container, rerender } = render(picture());
  await vi.waitFor(() => expect(container.querySelector('path')).toBeTruthy());
  rerender(picture());
  // Gives pending promises and effects time to finish, so that a second fetch would be counted.
  await act(async () => undefined);
  expect(fetch).toHaveBeenCalledOnce();
});

test('a failed picture is requested again out of sight, and its placeholder stays until the picture has loaded', () => {
  vi.useFakeTimers();
  const { container } = render(<PictureInBrowser uri="boat.jpg" placeholder="sea.jpg" />);
  const pictures = () => [...container.querySelectorAll('img')];
  const addresses = () => pictures().map((picture) => picture.getAttribute('src'));
  // Ten seconds outlast the first wait of 3 seconds as well as the second one of 6, so each call
  // brings one retry.
  const wait = () => act(() => vi.advanceTimersByTime(10_000));

  fireEvent.error(pictures()[0]!);
  expect(addresses()).toEqual(['sea.jpg']);
  wait();
  expect(addresses()).toEqual(['sea.jpg', 'boat.jpg']);
  // The hidden picture fails too: it disappears until its next retry, and the placeholder is not
  // touched.
  fireEvent.error(pictures()[1]!);
  expect(addresses()).toEqual(['sea.jpg']);
  wait();
  fireEvent.load(pictures()[1]!);
  // Loading out of sight moves the address to the visible picture, which replaces the placeholder.
  expect(addresses()).toEqual(['boat.jpg']);
});
