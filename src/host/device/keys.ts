import { TVEventHandler } from 'react-native';
import type { Unsubscribe } from '../contract';
import { isLeftoverKey } from '../secondPress';
import { type RemoteKey, type RemoteKeyListener, repeatsWhileHeld } from './keys.types';

const KEY_OF_EVENT: Readonly<Record<string, RemoteKey>> = {
  up: 'ArrowUp',
  down: 'ArrowDown',
  left: 'ArrowLeft',
  right: 'ArrowRight',
  // swipes on the remote control's touch surface
  swipeUp: 'ArrowUp',
  swipeDown: 'ArrowDown',
  swipeLeft: 'ArrowLeft',
  swipeRight: 'ArrowRight',
  select: 'Enter',
  menu: 'Backspace',
  playPause: 'MediaPlayPause',
  play: 'MediaPlay',
  pause: 'MediaPause',
  rewind: 'MediaRewind',
  fastForward: 'MediaFastForward',
};

/** Events of held keys. The system reports when the hold starts and ends, but sends no repeated presses. */
const KEY_OF_HOLD: Readonly<Record<string, RemoteKey>> = {
  longUp: 'ArrowUp',
  longDown: 'ArrowDown',
  longLeft: 'ArrowLeft',
  longRight: 'ArrowRight',
  longSelect: 'Enter',
  longPlayPause: 'MediaPlayPause',
};
const REPEAT_MS = 100;

const KEY_PRESSED = 0;

/** Calls the listener on every key of the remote control. */
export function onRemoteKey(listener: RemoteKeyListener): Unsubscribe {
  let repeats: ReturnType<typeof setInterval> | undefined;
  /** The key that is down. Most televisions report a short press only when the key comes up again. */
  let pressedKey: RemoteKey | undefined;

  const subscription = TVEventHandler.addListener(({ eventType, eventKeyAction }) => {
    clearInterval(repeats);
    const heldKey = KEY_OF_HOLD[eventType];
    const key = heldKey ?? KEY_OF_EVENT[eventType];
    if (!key) return;

    const isPress = eventKeyAction === KEY_PRESSED;
    const wasPressed = key === pressedKey;
    pressedKey = isPress ? key : undefined;
    // a held OK key selects only once, even if it opens a window to which the system reports the key again
    const mayRepeat = isPress && repeatsWhileHeld(key);
    if ((wasPressed && !mayRepeat) || (heldKey && !isPress)) return;

    if (heldKey && mayRepeat) repeats = setInterval(() => listener(heldKey), REPEAT_MS);
    // the event does not say when the key was pressed
    if (!isLeftoverKey(key, Date.now())) listener(key);
  });
  return () => {
    clearInterval(repeats);
    subscription?.remove();
  };
}
