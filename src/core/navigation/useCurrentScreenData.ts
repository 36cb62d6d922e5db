/*
 * Finds the river record behind a screen or an entry. One path starts from an id or the
 * navigator's current route, the other from an entry's own river, with a fallback by the entry's
 * type.
 */
import { useContentTypes, usePickFromState } from '../store/bindings';
import type { RiverRecord } from '../types/configuration';
import type { PipesEntry } from '../types/feed';
import { getOwn } from '../utils/objects';
import { getPathAttributes, hasPlayerPlugin } from './routes';
import { findItemRiver, type LayoutContext, typeValueOf } from './screenTypes';
import type { ScreenData } from './types';
import { useNavigation } from './useNavigation';

/**
 * The river with this id. Without an id, the river of the current screen, or else the data that the screen
 * was opened with.
 */
export function useCurrentScreenData(screenId: string | null = null): ScreenData | undefined {
  const { rivers } = usePickFromState('rivers');
  const navigator = useNavigation();
  if (screenId) return getOwn(rivers, screenId) as ScreenData | undefined;

  // The last part of the route is the screen on top. If its id has no river, the screen's opening
  // data is used, and then an empty object, so only a call with an unknown id returns undefined.
  const shown = getPathAttributes({ pathname: navigator.currentRoute }).at(-1);
  return (getOwn(rivers, shown?.screenId) as ScreenData | undefined) ?? navigator.screenData ?? {};
}

/** The river that the entry opens. */
export function useTargetScreenData(entry: PipesEntry): RiverRecord | undefined {
  const { appData, rivers } = usePickFromState(['appData', 'rivers']);
  const { layoutVersion } = appData;
  return getTargetScreenData(entry, { layoutVersion, rivers, contentTypes: useContentTypes() });
}

export function getTargetScreenData(entry: PipesEntry, layout: LayoutContext): RiverRecord | undefined {
  const river = findItemRiver(entry, layout);
  if (river) return river;

  // Reached only when the entry has no river of its own. The first match in the order of `rivers`
  // wins.
  const all = Object.values(layout.rivers ?? {});
  switch (typeValueOf(entry)) {
    case 'video':
      return all.find(hasPlayerPlugin);
    case 'link':
      return all.find(({ type }) => type === 'webview_screen_lm');
    default:
      return undefined;
  }
}
