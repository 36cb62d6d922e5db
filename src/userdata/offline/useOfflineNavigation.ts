import { useMemo } from 'react';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import type { RiverRecord } from '../../core/types/configuration';

type NavigationAction = 'PUSH' | 'REPLACE';
/** Returns whether a navigation is allowed. */
export type NavigationGuard = (target: object, action: NavigationAction) => boolean;

/** Returns the guard for the current connection and screen. An unknown connection counts as offline. */
export function useOfflineNavigation(activeRiver: RiverRecord | undefined): NavigationGuard {
  const online = useConnectionInfo(true) === true;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new guard is needed only for another screen
  return useMemo(
    () => (target, action) => online || worksOffline(target, action, activeRiver),
    [online, activeRiver?.id],
  );
}

/** Whether the target can be opened offline. Its keys tell whether it is a screen or an entry. */
export function worksOffline(
  target: object,
  action: NavigationAction,
  activeRiver: RiverRecord | undefined,
): boolean {
  const { id, supports_offline, home_offline, extensions } = target as OfflineFlags;
  if (id && menuTargets(activeRiver).includes(id)) return true;
  if (holds(target, 'name', 'id', 'supports_offline'))
    return Boolean(supports_offline || home_offline) || action === 'REPLACE';
  if (holds(target, 'title', 'summary') && !holds(target, 'entry'))
    return Boolean(extensions?.supports_offline);
  return false;
}

/** The fields that mark a screen or an entry as usable without a connection. */
export interface OfflineFlags {
  readonly id?: unknown;
  readonly supports_offline?: unknown;
  readonly home_offline?: unknown;
  readonly extensions?: { readonly supports_offline?: unknown };
}

const holds = (target: object, ...keys: readonly string[]) => keys.every((key) => key in target);

const menuTargets = (river: RiverRecord | undefined): readonly unknown[] =>
  river?.navigations
    ?.find(({ category }) => category === 'menu')
    ?.nav_items?.map(({ data }) => data?.target) ?? [];
