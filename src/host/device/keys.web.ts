/*
 * Passes the page's key presses to the listener as remote control keys, until the returned
 * function is called.
 */
import { keyOf } from '../browser/mediaKeys';
import { isEditing } from '../browser/typing';
import type { Unsubscribe } from '../contract';
import { REMOTE_KEYS, type RemoteKey, type RemoteKeyListener, repeatsWhileHeld } from './keys.types';

/** Calls the listener on every key of the remote control. */
export function onRemoteKey(listener: RemoteKeyListener): Unsubscribe {
  const hear = (event: KeyboardEvent) => {
    const key = keyOf(event);
    // In a text field, left, right and Backspace keep editing the text, while the other remote
    // keys still reach the listener.
    if (!isRemoteKey(key) || isEditing(event)) return;
    if (event.repeat && !repeatsWhileHeld(key)) return;
    if (listener(key)) event.preventDefault();
  };
  globalThis.addEventListener('keydown', hear);
  return () => globalThis.removeEventListener('keydown', hear);
}

const isRemoteKey = (key: string): key is RemoteKey => (REMOTE_KEYS as readonly string[]).includes(key);
