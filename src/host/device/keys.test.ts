import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { onRemoteKey } from './keys.ts';

type Tell = (event: { eventType: string; eventKeyAction?: number }) => void;
const system = vi.hoisted(() => ({ tell: (() => undefined) as Tell }));
vi.mock('react-native', () => ({
  TVEventHandler: {
    addListener(listener: Tell) {
      system.tell = listener;
    },
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const PRESSED = 0;
const RELEASED = 1;

test.each([
  { name: 'an arrow, told once', events: [['down', RELEASED]], keys: ['ArrowDown'] },
  {
    name: 'an arrow, told twice',
    events: [
      ['down', PRESSED],
      ['down', RELEASED],
    ],
    keys: ['ArrowDown'],
  },
] as const)('the app hears $name', ({ events, keys }) => {
  const heard: string[] = [];
  onRemoteKey((key) => void heard.push(key));
  for (const [eventType, eventKeyAction] of events) system.tell({ eventType, eventKeyAction });
  expect(heard).toEqual(keys);
});
