import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PlayerView } from './PlayerView.tsx';
import type { PlayerViewProps } from './PlayerView.types';

const told = vi.hoisted(() => [] as unknown[]);
vi.mock('./PlayerViewNativeComponent', () => ({
  Commands: {},
  default: ({ seek }: PlayerViewProps) => {
    if (JSON.stringify(seek) !== JSON.stringify(told.at(-1))) told.push(seek);
    return null;
  },
}));

test('the device hears of every seek, also of those to one place, and of none that nobody asked for', () => {
  const ask = (seek: PlayerViewProps['seek']) => <PlayerView {...({ seek } as PlayerViewProps)} />;
  const { rerender } = render(ask({}));
  rerender(ask({}));
  for (let press = 0; press < 3; press += 1) {
    const seek = { time: 0, tolerance: 1 };
    rerender(ask(seek));
    rerender(ask(seek));
  }
  expect(told).toEqual([{}, ...Array(3).fill({ time: 0, tolerance: expect.closeTo(1) })]);
});
