import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { PlayerViewProps } from './PlayerView.types';
import { PlayerView } from './PlayerView.web';

test("a browser's player tells that it cannot play an entry without an address", async () => {
  const onVideoError = vi.fn();
  const props = { entry: { id: 'boat' }, seek: {}, onVideoError } as unknown as PlayerViewProps;
  await act(async () => void render(<PlayerView {...props} />));
  expect(onVideoError).toHaveBeenCalledExactlyOnceWith({ nativeEvent: { message: 'There is no source' } });
});
