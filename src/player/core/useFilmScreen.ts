import { useMemo } from 'react';
import { getRiverFromRoute, isPlayerRoute } from '../../core/navigation/routes';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import type { RiverRecord } from '../../core/types/configuration';

/**
 * The route of the screen that the playing film was opened on, in the video modal or on a screen of its own. The
 * film's own fields may name another screen: a row can name the player for films whose type opens their details,
 * and a hook can replace the film's record. Undefined for a player that a plugin shows inside another screen.
 */
export const useFilmRoute = (isModal: boolean): string | undefined =>
  useNavigationValue(({ videoModalState, currentRoute }) => {
    if (isModal) return videoModalState.route ?? undefined;
    return isPlayerRoute(currentRoute) ? currentRoute : undefined;
  });

/** The river of the screen that the playing film was opened on. */
export function useFilmScreen(isModal: boolean): RiverRecord | undefined {
  const route = useFilmRoute(isModal);
  const rivers = useStoreState((state) => state.rivers);
  return useMemo(() => {
    const screen = route ? getRiverFromRoute({ route, rivers }) : null;
    return screen?.id === undefined ? undefined : (screen as RiverRecord);
  }, [route, rivers]);
}
