/** A remote control's keys, by the names that browsers give them. */
export const REMOTE_KEYS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight', 'Enter', 'Backspace'] as const;
export type RemoteKey = (typeof REMOTE_KEYS)[number];

/** True when the listener took the key: the page then does nothing of its own with it. */
export type RemoteKeyListener = (key: RemoteKey) => boolean | undefined;
