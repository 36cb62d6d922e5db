/*
 * Tests the native player view with its device side replaced by a mock. The mock records each
 * change of `seek` in `told` and keeps the latest props in `device`, through which a test sends
 * reports as the device would.
 */
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PlayerView } from './PlayerView.tsx';
import type { PlayerViewProps } from './PlayerView.types';

const told = vi.hoisted(() => [] as unknown[]);
const device = vi.hoisted(() => ({}) as { view: PlayerViewProps });
vi.mock('./PlayerViewNativeComponent', () => ({
  Commands: {},
  default: (props: PlayerViewProps) => {
    const { seek } = props;
    // Compares by value, as React Native does before it passes an object on: an equal seek is not
    // recorded.
    if (JSON.stringify(seek) !== JSON.stringify(told.at(-1))) told.push(seek);
    device.view = props;
    return null;
  },
}));

test('every seek reaches the device, even three to the same time, and a new rendering causes no seek', () => {
  const ask = (seek: PlayerViewProps['seek']) => <PlayerView {...({ seek } as PlayerViewProps)} />;
  const { rerender } = render(ask({}));
  rerender(ask({}));
  for (let press = 0; press < 3; press += 1) {
    const seek = { time: 0, tolerance: 1 };
    rerender(ask(seek));
    rerender(ask(seek));
  }
  // The tolerances arrive as 1, 1.001 and 1: each differs from the one before, and `closeTo`
  // accepts them all.
  expect(told).toEqual([{}, ...Array(3).fill({ time: 0, tolerance: expect.closeTo(1) })]);
});

test.each([
  ['a pause report is dropped if a resume report follows', ['pause', 'resume'], ['resume']],
  ['a pause by the system is reported', ['pause'], ['pause']],
])('while the film should play, %s', (_, reports, heard) => {
  vi.useFakeTimers();
  const news: string[] = [];
  const events = {
    eventVideoPause: () => void news.push('pause'),
    onPlaybackResume: () => void news.push('resume'),
  };
  render(<PlayerView {...({ ...events, seek: {}, paused: false } as unknown as PlayerViewProps)} />);
  for (const report of reports) {
    device.view[report === 'pause' ? 'eventVideoPause' : 'onPlaybackResume']({ nativeEvent: {} });
  }
  // Lets the delay of a contradicting pause run out, so that a lone one is heard.
  vi.runAllTimers();
  expect(news).toEqual(heard);
  vi.useRealTimers();
});
