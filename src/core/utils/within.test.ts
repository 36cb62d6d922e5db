/*
 * Checks that a rejection is passed on without waiting for the time limit.
 */
import { expect, test } from 'vitest';
import { within } from './within';

test('a task that fails ends the wait at once', async () => {
  await expect(within(60_000, Promise.reject(new Error('lost')))).rejects.toThrow('lost');
});
