/*
 * Translates the events of a television's remote control into the app's key names, and drops
 * events that have no such name.
 */
import { TVEventHandler } from 'react-native';
import type { Unsubscribe } from './contract';
import type { RemoteKey, RemoteKeyListener } from './keys.types';

const KEY_OF_EVENT: Readonly<Record<string, RemoteKey>> = {
  up: 'ArrowUp',
  down: 'ArrowDown',
  left: 'ArrowLeft',
  right: 'ArrowRight',
  select: 'Enter',
  menu: 'Backspace',
};
const KEY_RELEASED = 1;

/** Calls the listener on every key of the remote control. */
export function onRemoteKey(listener: RemoteKeyListener): Unsubscribe {
  // An event without an action counts as a press. Releases are left out, or one press could reach
  // the listener twice.
  const subscription = TVEventHandler.addListener(({ eventType, eventKeyAction }) => {
    const key = KEY_OF_EVENT[eventType];
    if (key && eventKeyAction !== KEY_RELEASED) listener(key);
  });
  return () => subscription?.remove();
}
