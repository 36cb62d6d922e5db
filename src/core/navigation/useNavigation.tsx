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
 * Returns the navigator. The component renders again only when a member that it has read changes. Don't
 * spread the navigator: that reads every member, so every change would render the component.
 */
export function useNavigation(): Navigator {
  const source = useNavigationSource();
  const getSnapshot = useMemo(() => trackReads(source), [source]);
  return useSyncExternalStore(source.subscribe, getSnapshot);
}

/** Returns a value computed from the navigator. The component renders again only when that value changes. */
export function useNavigationValue<T>(select: (navigator: Navigator) => T): T {
  const { get, subscribe } = useNavigationSource();
  return useSyncExternalStore(subscribe, () => select(get()));
}

/**
 * For event handlers, which read the navigator when they are called. Changes of the navigator don't render
 * the component.
 */
export function useNavigationSource(): NavigationSource {
  const source = useContext(NavigationContext);
  if (!source) throw new Error('The navigator needs a NavigationProvider above its readers');
  return source;
}

/** Whether the component is part of a screen, and not of something above the screens, such as a menu. */
export const useIsInScreen = (): boolean => useNavigationSource().isShown !== undefined;

/** Whether the component's screen is the current one. The component renders again when this changes. */
export function useIsCurrentScreen(): boolean {
  const { subscribe, isShown } = useNavigationSource();
  return useSyncExternalStore(subscribe, () => isShown?.() ?? true);
}

/** For asynchronous work: the returned function tells whether the user is still on this screen. */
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

/** Returns the same proxy of the navigator until a member that was read through the proxy changes. */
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
