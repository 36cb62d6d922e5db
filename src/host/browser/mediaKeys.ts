import { MEDIA_KEYS, type RemoteKey } from '../device/keys.types';

/** The codes of the media keys on Samsung's and LG's remote controls. Their events may lack the keys' names. */
const KEY_OF_CODE: Readonly<Record<number, RemoteKey>> = {
  10252: 'MediaPlayPause',
  415: 'MediaPlay',
  19: 'MediaPause',
  412: 'MediaRewind',
  417: 'MediaFastForward',
};

export const keyOf = ({ key, keyCode }: KeyboardEvent): string => KEY_OF_CODE[keyCode] ?? key;

/** Samsung's televisions give these functions to apps, but not to pages in their browser. */
interface SamsungDevice {
  readonly tizen?: { readonly tvinputdevice?: { registerKey(name: string): void } };
}

/** Asks a Samsung television for the media keys, which it otherwise keeps from the app. */
export function requestMediaKeys(): void {
  const device = (globalThis as SamsungDevice).tizen?.tvinputdevice;
  for (const key of MEDIA_KEYS) {
    try {
      device?.registerKey(key);
    } catch {
      // this model has no such key, or the app may not have it
    }
  }
}
