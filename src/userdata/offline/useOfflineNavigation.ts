import { useMemo } from 'react';
import { useConnectionInfo } from '../../core/network/NetworkStatus';
import type { RiverRecord } from '../../core/types/configuration';

type NavigationAction = 'PUSH' | 'REPLACE';
/** Whether a navigation may go on. */
export type NavigationGuard = (target: object, action: NavigationAction) => boolean;

/** Gives the guard for the present connection and screen. Only a connection that is known to be there counts. */
export function useOfflineNavigation(activeRiver: RiverRecord | undefined): NavigationGuard {
  const online = useConnectionInfo(true) === true;

  // biome-ignore lint/correctness/useExhaustiveDependencies: one guard for each screen
  return useMemo(
    () => (target, action) => online || worksOffline(target, action, activeRiver),
    [online, activeRiver?.id],
  );
}

/** Sorts the target by the keys that it holds, whatever their values. */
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

/** What marks a screen or an entry as usable without a connection. */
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
