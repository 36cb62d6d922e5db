/*
 * Checks that `singleDialogs` passes on one copy of an open dialog or share sheet, and forgets it
 * once it has closed. Fake hosts record what is shown, and the tests close the dialogs by calling
 * the recorded buttons, the dismissal callback or the ends of a promise.
 */
import { expect, test, vi } from 'vitest';
import type { AlertButton } from './contract';
import { singleDialogs } from './singleDialogs';

test('a dialog that is already open is not shown twice, and the second request is cancelled', () => {
  const shown: (readonly AlertButton[])[] = [];
  const dialogs = singleDialogs({
    alert: (_title, _message, buttons = []) => void shown.push(buttons),
    share: vi.fn(),
  });
  const answers: string[] = [];
  // The handlers differ with `who`, but the texts do not: requests with the same title count as
  // the same dialog.
  const ask = (who: string, title = 'Stop?') =>
    dialogs.alert(title, undefined, [
      { text: 'No', style: 'cancel', onPress: () => answers.push(`${who}: no`) },
      { text: 'Yes', onPress: () => answers.push(`${who}: yes`) },
    ]);

  ask('first');
  ask('second');
  ask('other', 'Begin?');
  expect(shown).toHaveLength(2);
  shown[0]?.[1]?.onPress?.();
  // The second request was answered while it was made, so its "no" precedes the press on the first
  // dialog.
  expect(answers).toEqual(['second: no', 'first: yes']);

  ask('third');
  expect(shown).toHaveLength(3);
  // Without buttons, the default OK button is used. It also has to release the dialog when
  // pressed, although it has no handler.
  for (let count = 0; count < 2; count += 1) dialogs.alert('Error');
  expect(shown).toHaveLength(4);
  shown[3]?.[0]?.onPress?.();
  dialogs.alert('Error');
  expect(shown).toHaveLength(5);
});

test('a dialog that the system closes counts as cancelled, and can be shown again', () => {
  const alert = vi.fn();
  const dialogs = singleDialogs({ alert, share: vi.fn() });
  const onCancel = vi.fn();
  const ask = () => dialogs.alert('Stop?', undefined, [{ text: 'No', style: 'cancel', onPress: onCancel }]);

  ask();
  // The fourth argument is the callback for a dialog that closes without a press on a button.
  alert.mock.lastCall?.[3]();
  expect(onCancel).toHaveBeenCalledOnce();
  ask();
  expect(alert).toHaveBeenCalledTimes(2);
});

test('the share sheet for the same content opens again only after the first sheet has closed or failed', async () => {
  // Holds the functions that settle the latest share request, so the test decides when the sheet
  // closes.
  let end = { resolve: (_answer: { action: string }) => {}, reject: (_error: Error) => {} };
  const share = vi.fn(
    () => new Promise<{ action: string }>((resolve, reject) => (end = { resolve, reject })),
  );
  const dialogs = singleDialogs({ alert: vi.fn(), share });

  const first = dialogs.share({ url: 'a' });
  expect(await dialogs.share({ url: 'a' })).toEqual({ action: 'dismissedAction' });
  end.reject(new Error('no sheet'));
  await expect(first).rejects.toThrow('no sheet');

  const next = dialogs.share({ url: 'a' });
  end.resolve({ action: 'sharedAction' });
  expect(await next).toEqual({ action: 'sharedAction' });
  expect(share).toHaveBeenCalledTimes(2);
});
