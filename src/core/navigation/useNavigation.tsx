import {
  type ComponentType,
  useContext,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { NavigationContext, type NavigationSource } from './NavigationContext';
import type { Navigator } from './types';

/**
 * The navigator. A component is drawn again only when a member that it has read changes, so read members where they
 * are used: spreading the whole navigator follows every change.
 */
export function useNavigation(): Navigator {
  const source = useNavigationSource();
  const getSnapshot = useMemo(() => trackReads(source), [source]);
  return useSyncExternalStore(source.subscribe, getSnapshot);
}

/** A value made from the navigator; drawn again only when that value changes. */
export function useNavigationValue<T>(select: (navigator: Navigator) => T): T {
  const { get, subscribe } = useNavigationSource();
  return useSyncExternalStore(subscribe, () => select(get()));
}

/** For handlers, which read the navigator when they are called: nothing is drawn again. */
export function useNavigationSource(): NavigationSource {
  const source = useContext(NavigationContext);
  if (!source) throw new Error('The navigator needs a NavigationProvider above its readers');
  return source;
}

/** For what ends later than it began: tells, when it is called, whether the user is still on the screen. */
export function useIsShown(): () => boolean {
  const { get, isShown } = useNavigationSource();
  const [screenKey] = useState(() => get().screenKey);
  const isMounted = useRef(false);
  useLayoutEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current && (isShown?.() ?? get().screenKey === screenKey);
}

export function withNavigator<Props extends object>(
  Component: ComponentType<Props & { navigator: Navigator }>,
): ComponentType<Omit<Props, 'navigator'>> {
  return (props) => <Component {...(props as Props)} navigator={useNavigation()} />;
}

/** Gives the same view of the navigator until a member read through it changes. */
function trackReads({ get }: NavigationSource): () => Navigator {
  const read = new Set<PropertyKey>();
  const viewOf = (navigator: Navigator) =>
    new Proxy(navigator, {
      get(_, member) {
        read.add(member);
        return Reflect.get(get(), member);
      },
    });

  let seen = get();
  let view = viewOf(seen);
  return () => {
    const latest = get();
    const hasChanged = [...read].some(
      (member) => !Object.is(Reflect.get(latest, member), Reflect.get(seen, member)),
    );
    seen = latest;
    if (hasChanged) view = viewOf(latest);
    return view;
  };
}
