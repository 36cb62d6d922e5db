import { chunk, sortBy, uniqBy } from 'es-toolkit';
import type { Rivers } from '../store/types';
import type { RiverRecord } from '../types/configuration';
import { getOwn } from '../utils/objects';
import { findItemRiver, getItemTargetId, getItemType, type LayoutContext, SCREEN_TYPES } from './screenTypes';

/** The type and id of one screen in a route: "/river/home" shows the screen "home" of type "river". */
interface PathAttribute {
  readonly screenType: string;
  readonly screenId?: string;
}

/** A river's record, or only the type and id from the route if no river matches them. */
export type TargetScreen = Partial<RiverRecord> & Partial<PathAttribute>;

export const START_ROUTE = '/';

/** The route of one screen. An id may contain any character, so it is encoded here and decoded below. */
export const screenRoute = (screenType: string, screenId: string): string =>
  `/${screenType}/${encodeURIComponent(screenId)}`;

/** Splits a route into its screens. The last screen is the one that is shown. */
export function getPathAttributes({ pathname }: { pathname: string }): PathAttribute[] {
  if (!pathname || pathname === START_ROUTE) return [];
  return chunk(pathname.split('/').slice(1), 2).map(([screenType = '', screenId]) => ({
    screenType,
    screenId: screenId && decodeURIComponent(screenId),
  }));
}

/** The route of the item's screen, appended to `prefix`. */
export function getTargetRoute(item: object, prefix = '', layout: LayoutContext = {}): string {
  const screenType = getItemType(item, layout);
  const routeType = screenType === SCREEN_TYPES.MENU_ITEM ? SCREEN_TYPES.RIVER : screenType;
  return `${prefix}${screenRoute(routeType, getItemTargetId(item, screenType, layout))}`.replace('//', '/');
}

export function getRiverFromRoute({ route, rivers }: { route: string; rivers: Rivers }): TargetScreen | null {
  const last = getPathAttributes({ pathname: route }).at(-1);
  if (!last) return null;

  const { screenType, screenId } = last;
  const named = getOwn(rivers, screenId);
  const isFilm = screenType === SCREEN_TYPES.PLAYABLE;
  if (named && (!isFilm || isPlayerRiver(named))) return named;

  const all = Object.values(rivers);
  const river = all.find(({ type }) => type === screenType) ?? (isFilm ? all.find(isPlayerRiver) : undefined);
  const found = river ?? (screenType && screenId ? last : null);
  return named ? behindHooksOf(named, found) : found;
}

/** Whether the river plays films. Without a film it has nothing to show. */
export const isPlayerRiver = (river: RiverRecord): boolean =>
  hasPlayerPlugin(river) || river.type === SCREEN_TYPES.PLAYABLE;

export const hasPlayerPlugin = ({ plugin_type }: TargetScreen): boolean => plugin_type === 'player';

/**
 * In layouts of version "v1", a film plays even if its type opens another screen, such as the film's details. The
 * hooks of that screen run before those of the player's screen, because one of them may be a parental gate.
 */
function behindHooksOf(opened: RiverRecord, player: TargetScreen | null): TargetScreen {
  const first = sortBy(opened.hooks?.preload_plugins ?? [], [({ weight }) => Number(weight)]);
  const hooks = [
    ...first.map((hook) => ({ ...hook, weight: Number.NEGATIVE_INFINITY })),
    ...(player?.hooks?.preload_plugins ?? []),
  ];
  const preload_plugins = uniqBy(hooks, ({ identifier, screen_id }) => `${identifier} ${screen_id}`);
  return { ...player, hooks: { preload_plugins } };
}

export const findRiver = ({ screen_id, rivers }: { screen_id: string | undefined; rivers: Rivers }) =>
  getOwn(rivers, screen_id) ?? null;

/** Whether the item's screen is configured to play in the video modal instead of opening on a route. */
export const usesVideoModal = (item: object, layout: LayoutContext): boolean =>
  Boolean(findItemRiver(item, layout)?.styles?.use_video_modal);

/** Whether the route shows a player that was opened from another screen. */
export const isScreenPlayable = (route: string): boolean =>
  getPathAttributes({ pathname: route }).slice(1).at(-1)?.screenType === SCREEN_TYPES.PLAYABLE;

/** Whether the route shows a film on a screen of its own. */
export const isPlayerRoute = (route: string): boolean =>
  getPathAttributes({ pathname: route }).at(-1)?.screenType === SCREEN_TYPES.PLAYABLE;

/** Whether the route shows a hook's screen. Going back skips these routes. */
export const isHookRoute = (route: string): boolean =>
  getPathAttributes({ pathname: route }).at(-1)?.screenType === 'hooks';
