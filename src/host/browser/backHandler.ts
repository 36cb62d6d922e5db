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

/** Escape is the device's back key, on a television Backspace too, and the browser's Back presses it. */
export function listenForBack(isTelevision: boolean): void {
  globalThis.addEventListener('keydown', (event) => {
    if (TELEVISION_BACK_CODES.includes(event.keyCode)) return pressEscape();
    if (event.key !== 'Escape' && !(isTelevision && event.key === 'Backspace' && !isTyping(event))) return;
    // the first press closes the keyboard
    if (isTyping(event)) (event.target as HTMLElement).blur();
    else pressBack();
  });

  history.pushState(null, '');
  globalThis.addEventListener('popstate', () => {
    history.pushState(null, '');
    pressEscape();
  });
}

/** Through the document, where an open modal takes the key before the app does. */
function pressEscape(): void {
  document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
}

/** Asks a copy: a listener may leave, or a new one come, while it answers. */
const pressBack = (): boolean => [...listeners].reverse().some((listener) => listener());
