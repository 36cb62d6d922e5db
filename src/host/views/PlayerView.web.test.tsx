/*
 * Tests the browser's player with an entry that has an id but no content.
 */
import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { PlayerViewProps } from './PlayerView.types';
import { PlayerView } from './PlayerView.web';

test("the browser's player reports an error for an entry without an address", async () => {
  const onVideoError = vi.fn();
  const props = { entry: { id: 'boat' }, seek: {}, onVideoError } as unknown as PlayerViewProps;
  // The asynchronous `act` also waits for the microtask in which the error is reported.
  await act(async () => void render(<PlayerView {...props} />));
  expect(onVideoError).toHaveBeenCalledExactlyOnceWith({ nativeEvent: { message: 'There is no source' } });
});
