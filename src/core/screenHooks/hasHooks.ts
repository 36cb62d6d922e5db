import type { RiverRecord } from '../types/configuration';

/** Whether the screen has hooks, such as a login or a parental gate. */
export const hasHooks = (river: RiverRecord | null | undefined): boolean =>
  Boolean(river?.hooks?.preload_plugins?.length);

/**
 * Whether the screen opens as a modal, if one of the settings asks for it. A screen with hooks never does, because
 * the navigator runs hooks only for screens on a route.
 */
export const opensAsModal = (river: RiverRecord | null, ...settings: readonly unknown[]): boolean =>
  settings.includes('modal') && !hasHooks(river);
