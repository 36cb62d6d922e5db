import { isEqual, pick } from 'es-toolkit';
import { type ComponentType, memo, useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { bindActionCreators } from 'redux';
import { mapContentTypesToRivers } from '../navigation/contentTypes';
import { appStore } from './appStore';
import type { ContentTypes, StoreState } from './types';

// biome-ignore lint/suspicious/noExplicitAny: every action creator takes different arguments
type ActionCreators = Readonly<Record<string, (...args: any[]) => any>>;
type Equality<T> = (left: T, right: T) => boolean;

const { dispatch } = appStore;

/**
 * Adds props to a component: the values that `mapStateToProps` returns, the action creators bound to
 * `dispatch`, and `dispatch` itself.
 */
export function connectToStore<Own extends object, Mapped extends object>(
  mapStateToProps: (state: StoreState, ownProps: Own) => Mapped,
  actionCreators: ActionCreators = {},
) {
  const actions = { ...bindActionCreators(actionCreators, dispatch), dispatch };

  // biome-ignore lint/suspicious/noExplicitAny: callers don't pass the props that are added here
  return (Component: ComponentType<any>): ComponentType<Own> =>
    memo(function Connected(ownProps: Own) {
      const props = useStoreState((state) => mapStateToProps(state, ownProps), shallowEqual);
      if ('styles' in props) warnOfStyles();
      return <Component {...ownProps} {...props} {...actions} />;
    }) as unknown as ComponentType<Own>;
}

/** Returns the named slices. The returned object changes only when one of the slices changes. */
export function usePickFromState<K extends keyof StoreState>(
  keys: K | readonly K[],
  equality: Equality<Pick<StoreState, K>> = shallowEqual,
): Pick<StoreState, K> {
  const names = (typeof keys === 'string' ? [keys] : keys) as K[];
  if ((names as string[]).includes('styles')) warnOfStyles();
  return useStoreState((state) => pick(state, names), equality);
}

/** Returns a slice of the state, or a value computed from the state. */
export const useStoreState = <T,>(selector: (state: StoreState) => T, equality?: Equality<T>): T =>
  useSelector(selector, equality);

export function useActions<A extends ActionCreators>(actionCreators: A, deps: readonly unknown[] = []): A {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the creators depend on
  return useMemo(() => bindActionCreators(actionCreators, dispatch) as A, deps);
}

/** @public */
export function useStateAndActions<State extends object, A extends ActionCreators>({
  mapStateToProps,
  actions,
  deps,
}: {
  mapStateToProps: (state: StoreState) => State;
  actions: A;
  deps?: readonly unknown[];
}) {
  const state = useStoreState(mapStateToProps, shallowEqual);
  return { state, dispatch, ...useActions(actions, deps) };
}

/** The content types whose screen exists, each with its screen's type. */
export function useContentTypes(): ContentTypes {
  const { contentTypes, rivers } = usePickFromState(['contentTypes', 'rivers']);
  const mapped = useMemo(() => mapContentTypesToRivers({ contentTypes, rivers }), [contentTypes, rivers]);
  return useStoreState(() => mapped, isEqual);
}

function warnOfStyles(): void {
  console.warn('trying to read "styles" which is deprecated');
}
