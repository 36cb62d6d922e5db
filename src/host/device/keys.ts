import { TVEventHandler } from 'react-native';
import type { Unsubscribe } from '../contract';
import { isLeftoverKey } from '../secondPress';
import type { RemoteKey, RemoteKeyListener } from './keys.types';

const KEY_OF_EVENT: Readonly<Record<string, RemoteKey>> = {
  up: 'ArrowUp',
  down: 'ArrowDown',
  left: 'ArrowLeft',
  right: 'ArrowRight',
  // a finger that brushes over the remote
  swipeUp: 'ArrowUp',
  swipeDown: 'ArrowDown',
  swipeLeft: 'ArrowLeft',
  swipeRight: 'ArrowRight',
  select: 'Enter',
  menu: 'Backspace',
};

/** An arrow that is held. tvOS tells when it starts and ends, not how often the key would repeat. */
const KEY_OF_HOLD: Readonly<Record<string, RemoteKey>> = {
  longUp: 'ArrowUp',
  longDown: 'ArrowDown',
  longLeft: 'ArrowLeft',
  longRight: 'ArrowRight',
};
const REPEAT_MS = 100;

const KEY_PRESSED = 0;

/** Calls the listener on every key of the remote control. */
export function onRemoteKey(listener: RemoteKeyListener): Unsubscribe {
  let repeats: ReturnType<typeof setInterval> | undefined;
  /** Most televisions tell of a key only when it comes up again. This key's release follows a press that was told. */
  let pressedKey: RemoteKey | undefined;
  const subscription = TVEventHandler.addListener(({ eventType, eventKeyAction }) => {
    clearInterval(repeats);
    const held = KEY_OF_HOLD[eventType];
    if (held && eventKeyAction === KEY_PRESSED) repeats = setInterval(() => listener(held), REPEAT_MS);
    const key = KEY_OF_EVENT[eventType];
    if (!key) return;
    const isPress = eventKeyAction === KEY_PRESSED;
    const wasPressed = key === pressedKey;
    pressedKey = isPress ? key : undefined;
    if (wasPressed && !isPress) return;
    // the system doesn't tell when the key was pressed
    if (!isLeftoverKey(key, Date.now())) listener(key);
  });
  return () => {
    clearInterval(repeats);
    subscription?.remove();
  };
}
