/** A remote control's keys, by the names that browsers give them. */
export const REMOTE_KEYS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight', 'Enter', 'Backspace'] as const;
export type RemoteKey = (typeof REMOTE_KEYS)[number];

/** Returns true when it has used the key. The browser then does nothing else with the key. */
export type RemoteKeyListener = (key: RemoteKey) => boolean | undefined;
