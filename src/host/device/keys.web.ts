import { isEditing } from '../browser/typing';
import type { Unsubscribe } from '../contract';
import { REMOTE_KEYS, type RemoteKey, type RemoteKeyListener } from './keys.types';

/** Calls the listener on every key of the remote control. */
export function onRemoteKey(listener: RemoteKeyListener): Unsubscribe {
  const hear = (event: KeyboardEvent) => {
    if (!isRemoteKey(event.key) || isEditing(event)) return;
    // a held Enter key selects only once, even if the next screen takes long to open
    if (event.key === 'Enter' && event.repeat) return;
    if (listener(event.key)) event.preventDefault();
  };
  globalThis.addEventListener('keydown', hear);
  return () => globalThis.removeEventListener('keydown', hear);
}

const isRemoteKey = (key: string): key is RemoteKey => (REMOTE_KEYS as readonly string[]).includes(key);
