import { type ComponentType, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { appStore } from '../store/appStore';
import { useStoreState } from '../store/bindings';
import type { Rivers } from '../store/types';
import type { RiverRecord } from '../types/configuration';
import { getOwn } from '../utils/objects';
import { hookIn, isCoveredByFilm } from './covers';
import { createNavigator, type NavigatorSource } from './createNavigator';
import { NavigationContext } from './NavigationContext';
import type { Surroundings } from './navigate';
import { getPathAttributes, isPlayerRoute, START_ROUTE } from './routes';
import { useNavigation, useNavigationValue } from './useNavigation';

/** The hooks of the offline-experience plugin that the navigator uses. */
interface OfflineExperience {
  readonly useOfflineNavigation?: (activeRiver: RiverRecord | undefined) => Surroundings['canNavigate'];
  readonly useOfflineAlert?: () => Surroundings['showOfflineAlert'];
}

interface ProviderProps extends Pick<Surroundings, 'prepareScreen'> {
  readonly children: ReactNode;
}

function NavigationProvider({ prepareScreen, children }: ProviderProps) {
  const surroundings = useRef<Surroundings>({ prepareScreen });
  const [source] = useState(() => createNavigator(() => surroundings.current));

  return (
    <NavigationContext value={source}>
      <NavigatorInputs source={source} surroundings={surroundings} />
      {children}
    </NavigationContext>
  );
}

export const withNavigationProvider =
  (options: Pick<Surroundings, 'prepareScreen'>) =>
  <Props extends object>(Component: ComponentType<Props>): ComponentType<Props> =>
  (props) => (
    <NavigationProvider {...options}>
      <Component {...props} />
    </NavigationProvider>
  );

/**
 * Renders nothing. Passes the navigator the values that only React hooks can read, and opens the home screen
 * once the app has launched.
 */
function NavigatorInputs({
  source,
  surroundings,
}: {
  source: NavigatorSource;
  surroundings: { current: Surroundings };
}) {
  const { activeRiver, currentRoute, goHome } = useNavigation();
  const rivers = useStoreState((state) => state.rivers);
  const isLaunched = useStoreState((state) => state.appState.appLaunched);
  const [offlineExperience] = useState(findOfflineExperience);
  const canNavigate = offlineExperience?.useOfflineNavigation?.(activeRiver);
  const showOfflineAlert = offlineExperience?.useOfflineAlert?.();

  useLayoutEffect(() => {
    surroundings.current = { ...surroundings.current, canNavigate, showOfflineAlert };
  });

  /** The screens of all layouts so far. A layout that loads after start-up may lack screens that are open. */
  const known = useRef<Rivers>({});
  const isGone = (route: string) => {
    const { screenId } = getPathAttributes({ pathname: route }).at(-1) ?? {};
    return getOwn(known.current, screenId) !== undefined && getOwn(rivers, screenId) === undefined;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the rivers change
  useLayoutEffect(() => {
    known.current = { ...known.current, ...rivers };
    source.refresh(isGone);
  }, [source, rivers]);

  const isCovered = useNavigationValue(
    (navigator) => isCoveredByFilm(navigator) || hookIn(navigator.modalState) !== undefined,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: `isGone` changes only with the rivers
  useLayoutEffect(() => {
    // going home would dock the film or cancel the hook, so the home screen waits until these have ended
    if (!isCovered && !isPlayerRoute(currentRoute) && isGone(currentRoute)) goHome(true);
  }, [rivers, currentRoute, isCovered, goHome]);

  useEffect(() => {
    if (isLaunched && currentRoute === START_ROUTE) goHome(true);
  }, [isLaunched, currentRoute, goHome]);

  return null;
}

function findOfflineExperience(): OfflineExperience | undefined {
  const plugin = appStore.get('plugins').find(({ identifier }) => identifier === 'offline-experience');
  return plugin?.module as OfflineExperience | undefined;
}
