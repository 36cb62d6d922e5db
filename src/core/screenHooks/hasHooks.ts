import type { RiverRecord } from '../types/configuration';

/**
 * Whether the screen has hooks, such as a login or a parental gate. The navigator runs them before it opens a
 * screen on a route, but not before it opens a modal.
 */
export const hasHooks = (river: RiverRecord | null | undefined): boolean =>
  Boolean(river?.hooks?.preload_plugins?.length);
