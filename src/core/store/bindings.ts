import { isEqual, pick } from 'es-toolkit';
import { type ComponentType, useMemo } from 'react';
import { connect, shallowEqual, useDispatch, useSelector } from 'react-redux';
import { bindActionCreators } from 'redux';
import { mapContentTypesToRivers } from '../navigation/contentTypes';
import type { ContentTypes, StoreState } from './types';

// biome-ignore lint/suspicious/noExplicitAny: creators take arguments of their own
type ActionCreators = Readonly<Record<string, (...args: any[]) => any>>;
type Equality = (left: unknown, right: unknown) => boolean;

/** The component's props gain what the state maps to, each creator bound to dispatch, and `dispatch`. */
export function connectToStore<Own extends object, Mapped extends object>(
  mapStateToProps: (state: StoreState, ownProps: Own) => Mapped,
  actionCreators: ActionCreators = {},
) {
  const map = (state: StoreState, ownProps: Own) => {
    const props = mapStateToProps(state, ownProps);
    if ('styles' in props) warnOfStyles();
    return props;
  };
  // biome-ignore lint/suspicious/noExplicitAny: the injected props are taken off the component's own
  return (component: ComponentType<any>): ComponentType<Own> =>
    connect(map, (dispatch) => ({ ...bindActionCreators(actionCreators, dispatch), dispatch }))(
      component,
    ) as unknown as ComponentType<Own>;
}

/** The named slices; handed out anew only when one of them differs. */
export function usePickFromState<K extends keyof StoreState>(
  keys: K | readonly K[],
  equality: Equality = shallowEqual,
): Pick<StoreState, K> {
  const names = (typeof keys === 'string' ? [keys] : keys) as K[];
  if ((names as string[]).includes('styles')) warnOfStyles();
  return useSelector((state: StoreState) => pick(state, names), equality);
}

/** One slice or a value made from the state. */
export const useStoreState = <T>(selector: (state: StoreState) => T, equality?: Equality): T =>
  useSelector(selector, equality);

export function useActions<A extends ActionCreators>(actionCreators: A, deps: readonly unknown[] = []): A {
  const dispatch = useDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the creators depend on
  return useMemo(() => bindActionCreators(actionCreators, dispatch) as A, [dispatch, ...deps]);
}

export function useStateAndActions<State, A extends ActionCreators>({
  mapStateToProps,
  actions,
  deps,
}: {
  mapStateToProps: (state: StoreState) => State;
  actions: A;
  deps?: readonly unknown[];
}) {
  const dispatch = useDispatch();
  const state = useSelector(mapStateToProps, shallowEqual);
  return { state, dispatch, ...useActions(actions, deps) };
}

/** The content types whose screen exists, each with its screen's type. */
export function useContentTypes(): ContentTypes {
  const { contentTypes, rivers } = usePickFromState(['contentTypes', 'rivers']);
  const mapped = useMemo(() => mapContentTypesToRivers({ contentTypes, rivers }), [contentTypes, rivers]);
  return useSelector(() => mapped, isEqual);
}

function warnOfStyles(): void {
  console.warn('trying to read "styles" which is deprecated');
}
