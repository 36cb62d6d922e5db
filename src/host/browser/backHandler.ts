import type { BackHandler } from '../contract';
import { isTyping } from './typing';

type Listener = () => boolean;

const listeners: Listener[] = [];

export const backHandler: BackHandler = {
  addListener: (listener) => {
    listeners.push(listener);
    return () => {
      const index = listeners.lastIndexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
};

/** The codes of the back keys on LG's and Samsung's remote controls. */
export const TELEVISION_BACK_CODES: readonly number[] = [461, 10009];

/**
 * Escape is the device's back key, on a television Backspace too, and the browser's Back presses it. A key that is held
 * goes back once: a child leaning on the remote control would leave the app.
 */
export function listenForBack(isTelevision: boolean): void {
  globalThis.addEventListener('keydown', (event) => {
    if (event.repeat) return;
    if (TELEVISION_BACK_CODES.includes(event.keyCode)) return pressEscape(event.target ?? document);
    if (event.key !== 'Escape' && !(isTelevision && event.key === 'Backspace' && !isTyping(event))) return;
    // the first press closes the keyboard
    if (isTyping(event)) (event.target as HTMLElement).blur();
    else pressBack();
  });

  history.pushState(null, '');
  globalThis.addEventListener('popstate', () => {
    history.pushState(null, '');
    pressEscape(document);
  });
}

/** Where the key was pressed: a text field ends its typing, and an open modal takes the key before the app does. */
function pressEscape(target: EventTarget): void {
  target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
}

/** Asks a copy: a listener may leave, or a new one come, while it answers. */
const pressBack = (): boolean => [...listeners].reverse().some((listener) => listener());
