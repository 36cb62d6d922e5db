/*
 * Tests an alert whose dialog is closed from outside. `close()` without a value must run the
 * Cancel button's `onPress` and not Delete's, and the next alert must work as usual.
 */
import { expect, test, vi } from 'vitest';
import { host } from '../host';

test('a dialog that the browser closes by force presses no button, and can be shown again', async () => {
  const onDelete = vi.fn();
  const onDismiss = vi.fn();
  const ask = () =>
    host.dialogs.alert('Muddy Boots', undefined, [
      { text: 'Delete', onPress: onDelete },
      { text: 'Cancel', style: 'cancel', onPress: onDismiss },
    ]);
  const dialog = () => document.querySelector('dialog');

  ask();
  dialog()?.close();
  // A dialog's `close` event fires later than the call, so the result is polled for.
  await expect.poll(() => onDismiss.mock.calls.length).toBe(1);
  expect(onDelete).not.toHaveBeenCalled();

  ask();
  expect(dialog()).not.toBeNull();
  dialog()?.querySelector('button')?.click();
  await expect.poll(() => onDelete.mock.calls.length).toBe(1);
});
