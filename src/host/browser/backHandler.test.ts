/*
 * Tests who gets a press of the back key: a text field, an open dialog or the app's listeners.
 * `press` dispatches an event that bubbles, so it reaches the handlers on the document and the
 * window as a real key does. The listeners are in one list that outlasts a test, so each test must
 * remove its own.
 */
import { expect, test, vi } from 'vitest';
import { host } from '../host';
import { showDialog } from './dialog';
import { type FramedPage, hearKey } from './pages/pageKeys';

const ESCAPE = { key: 'Escape' };
/**
 * The app's key listener recognises this key and the next by their `keyCode`; the names in `key`
 * appear in the titles of the tests.
 */
const LG_BACK = { key: 'GoBack', keyCode: 461 };
const SAMSUNG_BACK = { key: 'XF86Back', keyCode: 10009 };

const press = (key: KeyboardEventInit, target: EventTarget = document) =>
  target.dispatchEvent(new KeyboardEvent('keydown', { ...key, bubbles: true }));
const pressEscape = () => press(ESCAPE);

const appListener = vi.fn(() => true);
function listen() {
  appListener.mockClear();
  return host.backHandler.addListener(appListener);
}

test('the back key calls the newest listener first, and stops at the first listener that returns true', () => {
  const asked: string[] = [];
  const listen = (name: string, answer: boolean) =>
    host.backHandler.addListener(() => {
      asked.push(name);
      return answer;
    });

  const releases = [listen('app', true), listen('screen', true), listen('drawer', false)];
  pressEscape();
  // The drawer returns false, so the screen is asked. The screen returns true, so the app is not.
  expect(asked).toEqual(['drawer', 'screen']);

  releases[1]?.();
  pressEscape();
  // Skips the two names of the first press. With the screen's listener removed, the drawer's
  // answer now leads to the app's.
  expect(asked.slice(2)).toEqual(['drawer', 'app']);
  releases[0]?.();
  releases[2]?.();
});

test.each([ESCAPE, LG_BACK, SAMSUNG_BACK])(
  'the first press of $key leaves the text field, and the next press goes back',
  (key) => {
    const stop = listen();
    const field = document.createElement('input');
    // Never added to the document, so its keys reach the app through `hearKey` alone, like those
    // of a framed page.
    const framed = document.createElement('input');
    framed.onkeydown = (event) => hearKey(globalThis as unknown as FramedPage, event);
    document.body.append(field);

    field.focus();
    press(key, field);
    expect(document.activeElement).toBe(document.body);
    press(key, framed);
    expect(appListener).not.toHaveBeenCalled();

    press(key, document.body);
    // A checkbox takes no text, so the press that the same element used up before now goes back.
    framed.type = 'checkbox';
    press(key, framed);
    expect(appListener).toHaveBeenCalledTimes(2);
    press({ ...key, repeat: true }, document.body);
    expect(appListener).toHaveBeenCalledTimes(2);

    field.remove();
    stop();
  },
);

test.each([LG_BACK, SAMSUNG_BACK])(
  '$key cancels an open dialog, and does not reach the app behind the dialog',
  async (key) => {
    const stop = listen();
    const buttons = [{ text: 'Retry' }, { text: 'Cancel', style: 'cancel' }] as const;
    const answer = showDialog({ title: 'No network', buttons });
    // The key is pressed on a button inside the dialog, where the focus would be, and must be
    // caught before the app's listener on the window hears it.
    press(key, document.querySelector('dialog button') as HTMLElement);
    expect(await answer).toBe(buttons[1]);
    expect(appListener).not.toHaveBeenCalled();
    stop();
  },
);
