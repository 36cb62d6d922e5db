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
 * Goes back on Escape, on a television also on Backspace, and on the browser's Back button. A held key goes
 * back only once: otherwise a child who leans on the remote control would leave the app.
 */
export function listenForBack(isTelevision: boolean): void {
  globalThis.addEventListener('keydown', (event) => {
    if (event.repeat) return;
    if (TELEVISION_BACK_CODES.includes(event.keyCode)) return pressEscape(event.target ?? document);
    if (event.key !== 'Escape' && !(isTelevision && event.key === 'Backspace' && !isTyping(event))) return;
    // the first press only leaves the text field, which closes the keyboard
    if (isTyping(event)) (event.target as HTMLElement).blur();
    else pressBack();
  });

  history.pushState(null, '');
  globalThis.addEventListener('popstate', () => {
    history.pushState(null, '');
    pressEscape(document);
  });
}

/** Presses Escape on the element, so that a text field or an open dialog can use the key before the app. */
function pressEscape(target: EventTarget): void {
  target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
}

/** Uses a copy of the list, because a listener may add or remove listeners. */
const pressBack = (): boolean => [...listeners].reverse().some((listener) => listener());
