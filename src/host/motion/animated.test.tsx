/*
 * Tests the browser's version of `Animated` under fake timers, so that time moves on only through
 * `pass`. The cases cover the interpolation, a view that follows its value, and how parallel
 * animations stop together.
 */
import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Animated, interpolated } from './animated.web';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * `act` lets React finish the renderings and effects that the passing time causes.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const linear = (share: number) => share;

// 1.5 lies halfway between 100 and 50, which gives 75. The values 3 and -1 lie outside the points
// and continue the outer lines, to 0 and -100.
test.each([
  [0.5, 50],
  [1.5, 75],
  [3, 0],
  [-1, -100],
])('the value %d is interpolated to %d', (value, expected) => {
  expect(interpolated(value, { inputRange: [0, 1, 2], outputRange: [0, 100, 50] })).toBe(expected);
});

test('an animated view follows its value until the animation ends', async () => {
  const value = new Animated.Value(0);
  const onEnd = vi.fn();
  const translateX = value.interpolate({ inputRange: [0, 1], outputRange: [0, 200] });
  render(<Animated.View testID="view" style={[{ opacity: value }, { transform: [{ translateX }] }]} />);

  Animated.timing(value, { toValue: 1, duration: 100, delay: 50, easing: linear }).start(onEnd);
  // 40 ms are still within the delay of 50. After 60 more, half of the duration has passed, so the
  // value is near 0.5; the wide limits allow for the timing of frames.
  await pass(40);
  expect(value.get()).toBe(0);
  await pass(60);
  expect(value.get()).toBeGreaterThan(0.2);
  expect(value.get()).toBeLessThan(0.8);
  await pass(100);
  expect(screen.getByTestId('view').style).toMatchObject({ opacity: '1', transform: 'translateX(200px)' });
  expect(onEnd).toHaveBeenCalledExactlyOnceWith({ finished: true });
});

test('setting a value stops its animation and the animations that run in parallel', async () => {
  const [left, right] = [new Animated.Value(0), new Animated.Value(0)];
  const onEnd = vi.fn();
  const move = (value: typeof left) => Animated.timing(value, { toValue: 1, duration: 100 });
  Animated.parallel([move(left), move(right)]).start(onEnd);
  await pass(20);
  // Stops the left animation, whose report makes the group stop the right one. The group still
  // reports only once.
  left.setValue(7);
  const stopped = right.get();
  await pass(200);
  expect([left.get(), right.get()]).toEqual([7, stopped]);
  expect(onEnd).toHaveBeenCalledExactlyOnceWith({ finished: false });
});
