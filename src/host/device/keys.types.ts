const ARROW_KEYS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight'] as const;

/** The keys that control a film. */
export const MEDIA_KEYS = [
  'MediaPlayPause',
  'MediaPlay',
  'MediaPause',
  'MediaRewind',
  'MediaFastForward',
] as const;

/** A remote control's keys, by the names that browsers give them. */
export const REMOTE_KEYS = [...ARROW_KEYS, ...MEDIA_KEYS, 'Enter', 'Backspace'] as const;
export type RemoteKey = (typeof REMOTE_KEYS)[number];

/** Only a held arrow key repeats. Other keys act once, even if the next screen takes long to open. */
export const repeatsWhileHeld = (key: RemoteKey): boolean => (ARROW_KEYS as readonly string[]).includes(key);

/** Returns true when it has used the key. The browser then does nothing else with the key. */
export type RemoteKeyListener = (key: RemoteKey) => boolean | undefined;
