import { type ComponentType, useContext, useMemo, useSyncExternalStore } from 'react';
import type { Observable } from '../utils/observable';
import { NavigationContext } from './NavigationContext';
import type { Navigator } from './types';

/**
 * The navigator. A component is drawn again only when a member that it has read changes, so read members where they
 * are used: spreading or logging the whole navigator follows every change.
 */
export function useNavigation(): Navigator {
  const source = useContext(NavigationContext);
  if (!source) throw new Error('useNavigation needs a NavigationProvider above it');

  const getSnapshot = useMemo(() => trackReads(source), [source]);
  return useSyncExternalStore(source.subscribe, getSnapshot);
}

export function withNavigator<Props extends object>(
  Component: ComponentType<Props & { navigator: Navigator }>,
): ComponentType<Omit<Props, 'navigator'>> {
  return (props) => <Component {...(props as Props)} navigator={useNavigation()} />;
}

/** Gives the same view of the source until a member read through it changes. */
function trackReads({ get }: Pick<Observable<Navigator>, 'get'>): () => Navigator {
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
    const changed = [...read].some(
      (member) => !Object.is(Reflect.get(latest, member), Reflect.get(seen, member)),
    );
    seen = latest;
    if (changed) view = viewOf(latest);
    return view;
  };
}
