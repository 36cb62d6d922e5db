/*
 * Closes a list that stands in another list, and expects that no timer is left.
 */
import { render } from '@testing-library/react';
import { FlatList, Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => void vi.useRealTimers());

test('lists within a list leave nothing running once they are closed', () => {
  vi.useFakeTimers();
  const inner = <FlatList data={['Moon Boat']} renderItem={({ item }) => <Text>{item}</Text>} />;
  const { unmount } = render(<FlatList data={[inner]} renderItem={({ item }) => item} />);
  unmount();
  // Lets short one-off timers run out, so that one which renews itself still counts.
  vi.advanceTimersByTime(1000);
  expect(vi.getTimerCount()).toBe(0);
});
