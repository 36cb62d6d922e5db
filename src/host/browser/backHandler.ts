import type { BackHandler } from '../contract';
import { events } from './events';
import { isTyping } from './typing';

type Listener = () => boolean;

/**
 * Each press of the browser's Back button leaves an entry of its history, so the app adds some of its own. The
 * state of each is its number. With three, even quick presses do not leave the app.
 */
const MAXIMUM_DEPTH = 3;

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
  listenForBackButton();
}

/** Lets the browser's Back button do what Escape does. On the home screen, the button leaves the app. */
function listenForBackButton(): void {
  let depth = Number(history.state);

  // only after a touch or a key: browsers skip the entries of a page that nobody has used
  const addEntry = () => {
    if (depth === MAXIMUM_DEPTH || navigator.userActivation?.hasBeenActive === false) return;
    depth += 1;
    history.pushState(depth, '');
  };
  for (const type of ['click', 'keyup']) globalThis.addEventListener(type, addEntry, { capture: true });

  globalThis.addEventListener('popstate', ({ state }) => {
    const isForward = state > depth;
    depth = Number(state);
    if (isForward) return;

    let isLeaving = false;
    const stopListening = events.addListener<{ name: string }>('lumenoEvent', ({ name }) => {
      isLeaving ||= name === 'moveAppToBackground';
    });
    pressEscape(document);
    stopListening();
    // Leaves the app from its first entry: `go(-depth)` leads there and calls this listener again, which then leaves.
    // Whoever returns with Forward arrives at the first entry, and Firefox shows the page as it was left: with the
    // `depth` of another entry, the next Forward would count as a Back.
    if (isLeaving) history.go(depth > 0 ? -depth : -1);
    // the next press needs an entry, too, but browsers would skip a new one
    else if (depth === 0) history.forward();
  });
}

/** Presses Escape on the element, so that a text field or an open dialog can use the key before the app. */
function pressEscape(target: EventTarget): void {
  target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
}

/** Uses a copy of the list, because a listener may add or remove listeners. */
const pressBack = (): boolean => [...listeners].reverse().some((listener) => listener());
